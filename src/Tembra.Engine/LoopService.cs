namespace Tembra.Engine;

/// <summary>State that lives as long as one run of the loop, and may take part in every frame.</summary>
public abstract class LoopService : IDisposable
{
    /// <summary>Runs after input has been delivered and before any component updates.</summary>
    public virtual void BeforeUpdate() { }

    /// <summary>Runs after the late updates.</summary>
    public virtual void AfterUpdate() { }

    /// <summary>Runs before a frame is drawn.</summary>
    public virtual void BeforeDrawing() { }

    public virtual void Dispose() { }
}
