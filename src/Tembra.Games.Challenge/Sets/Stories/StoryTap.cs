namespace Tembra.Games.Challenge.Sets.Stories;

/// <summary>Makes an object play the next step of the story when it is tapped at a waiting point.</summary>
public abstract class StoryTap : Tappable
{
    public required StoryIntroController IntroInstance;

    public override bool IsOpen => IntroInstance.WaitsForTap;

    protected override void Act() => IntroInstance.takeInput();
}
