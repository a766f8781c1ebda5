namespace Tomoshibi.Engine;

/// <summary>A component that is told when a capsule has come into the trigger on its node.</summary>
public interface ITriggerEnter
{
    void OnTriggerEnter(Collider other);
}

/// <summary>Told once a fixed step while the capsule stays there, from the step after the entry on.</summary>
public interface ITriggerStay
{
    void OnTriggerStay(Collider other);
}
