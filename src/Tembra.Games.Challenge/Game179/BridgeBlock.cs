namespace Tembra.Games.Challenge.Game179;

/// <summary>The missing block may as well be given to the penguin, whose bridge it is.</summary>
public sealed class BridgeBlock(SceneObject gap, SceneObject penguin) : InteractionManager
{
    protected override SceneObject? FindDropZone() => penguin.IsPulledOnto() ? gap : base.FindDropZone();
}
