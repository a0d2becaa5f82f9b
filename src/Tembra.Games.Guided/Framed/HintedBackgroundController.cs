namespace Tembra.Games.Guided.Framed;

/// <summary>Options on backgrounds, of which the second rocks whenever challenge 2 waits for the child.</summary>
public abstract class HintedBackgroundController<TBackground> : BackgroundController<TBackground>
    where TBackground : BackGroundSprite
{
    protected override int? HintOption(int challenge) => challenge == HintedChallenge ? 1 : null;
}
