namespace Tembra.App.Spares;

/// <summary>Lets a timeline signal set a trigger of its object's animator.</summary>
public sealed class AnimatorController : Component
{
    public void SetTrigger(string name) => Owner.Get<Animator>()?.SetTrigger(name);
}
