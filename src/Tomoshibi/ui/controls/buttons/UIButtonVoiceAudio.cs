namespace Tomoshibi;

/// <summary>Somebody speaks when the button is clicked.</summary>
public sealed class UIButtonVoiceAudio : ButtonAudio<VoiceAudioClip>;
