Pod::Spec.new do |s|
  s.name = 'Broadcast'
  s.version = '1.0.0'
  s.summary = 'Sends the picture of the camera to a streaming server'
  s.homepage = 'https://tovi.example'
  s.license = 'UNLICENSED'
  s.author = 'Tovi'
  s.source = { git: '' }
  s.platform = :ios, '16.4'
  s.swift_version = '5.9'
  s.static_framework = true
  s.source_files = '*.swift'
  s.pod_target_xcconfig = { 'DEFINES_MODULE' => 'YES' }

  s.dependency 'ExpoModulesCore'
  s.dependency 'HaishinKit', '1.9.8'
end
