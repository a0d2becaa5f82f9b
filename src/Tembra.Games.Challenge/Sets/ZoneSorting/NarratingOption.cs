namespace Tembra.Games.Challenge.Sets.ZoneSorting;

/// <summary>A thing to be sorted, which tells about itself when it is only tapped.</summary>
public abstract class NarratingOption : GameOption<ZoneSortingController>
{
    public required double audioTineOnTimeline;

    private double tapTime;

    public override void Press()
    {
        tapTime = Clock.Time;
        base.Press();
    }

    public override void Tap()
    {
        if (ShortTap.Since(tapTime) && !Game.challengeCompleted && StaticGameValues.CanClickGameOptions)
            Game.Narrate(audioTineOnTimeline);
        base.Tap();
    }
}
