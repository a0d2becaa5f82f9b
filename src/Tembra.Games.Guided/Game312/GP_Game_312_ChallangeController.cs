namespace Tembra.Games.Guided.Game312;

/// <summary>Two framed cards, whose frames vanish at once when a challenge ends. Several later games derive from it.</summary>
public class GP_Game_312_ChallangeController : GuidedController
{
    protected static readonly PlayRules GPGame312Rules = PlayRules.Card with { Mouths = Mouths.GesturesAtEnd };

    public override PlayRules PlayRules => GPGame312Rules;

    public void FadeCurrentFrames()
    {
        foreach (var frame in Options.SelectMany(option => option.FadingSprites()))
            Blank(frame);
    }

    protected override void OnChallengeEnding(int challenge) => FadeCurrentFrames();
}
