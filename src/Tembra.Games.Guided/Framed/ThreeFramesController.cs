namespace Tembra.Games.Guided.Framed;

/// <summary>A hand-led game whose first three challenges each have a frame of their own.</summary>
public abstract class ThreeFramesController : RevealingController
{
    private const int FramedChallenges = 3;

    public required Sprite greenSprite;

    protected abstract IReadOnlyList<Sprite> ChallengeFrames { get; }
    protected override Sprite RightFrame => greenSprite;

    protected override void OnOptionsShown(int challenge)
    {
        if (challenge <= FramedChallenges)
            SwitchFrames(ChallengeFrames[challenge - 1]);
    }
}
