namespace Tomoshibi;

/// <summary>The button sounds when it is clicked.</summary>
public sealed class UIButtonSEAudio : ButtonAudio<SEAudioClip>;
