namespace Tembra.Games.Guided.Game010;

/// <summary>In challenges 2 and 3 an extra picture dims with a wrong answer, and challenge 3 brings a third card.</summary>
public sealed class GP_Game_010_Challengecontroller : GuidedController
{
    private const int ChallengeWithThirdCard = 3;
    private const double DimTime = 0.5;
    private const float Dimmed = 0.5f;

    public required SceneObject cardOption3;
    public required SpriteRenderer wrongAns2;
    public required SpriteRenderer wrongAns3;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Demonstration = Demonstration.Jumps,
            DemoOption = 1,
            Mouths = Mouths.SecondAfterIntro,
            Cheer = Cheer.None,
            SkipFadeTime = 0.75,
            RefreshesOptionsAtEnd = true,
        };

    private SpriteRenderer? ExtraPicture =>
        ChallengeId switch
        {
            2 => wrongAns2,
            3 => wrongAns3,
            _ => null,
        };

    public void Opp3FadeIn()
    {
        if (ChallengeId != ChallengeWithThirdCard)
            return;
        cardOption3.Active = true;
        Fade(wrongAns3, 1);
        FadeInAllOptionSprites();
    }

    protected override void OnMistakeExplained(int challenge)
    {
        Fade(ExtraPicture, 1, DimTime);
    }

    protected override void RevealOptions()
    {
        if (ChallengeId != ChallengeWithThirdCard)
            base.RevealOptions();
    }

    protected override void OnWrong(Answer answer)
    {
        if (StaticGameValues.ShouldWrongAnswerFade)
            Fade(ExtraPicture, Dimmed, DimTime);
    }

    protected override void OnLost(int challenge) => Fade(ExtraPicture, 1);
}
