namespace Tomoshibi;

// Names that others are about to bring. Whoever lands the real type deletes its line here, and the file with the last one.

public abstract class CameraFunction : Component;

public class UnitController : Component;

public sealed class TimelineBaseUnitLineUp;

public sealed class EffectPositionTag : Component;

public sealed class Timeline : EngineObject;
