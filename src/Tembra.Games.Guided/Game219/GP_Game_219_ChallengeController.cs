namespace Tembra.Games.Guided.Game219;

/// <summary>A green frame goes round the right answer.</summary>
public sealed class GP_Game_219_ChallengeController : GuidedController
{
    /// <summary>In seconds. Who has put all together may know the answer at once.</summary>
    private const double Pause = 1.5;

    /// <summary>By challenge.</summary>
    public required SceneObject[] GreenFrames;

    /// <summary>By challenge.</summary>
    public List<LooseCarrot[]> Carrots { get; } = [];

    public override PlayRules PlayRules { get; } =
        PlayRules.GuidedJump with
        {
            Mouths = Mouths.SecondAfterIntro,
            ThirdWrongAnswer = GiveUpRule.PassedUnderChallenge with { Blank = " " },
        };

    public void ChangeMouthSprite() => SwitchToFirstMouthResolver();

    /// <summary>The child has put the groups together, and is asked how many that makes.</summary>
    public void AskOnceAllAreIn()
    {
        if (Carrots.ElementAtOrDefault(ChallengeId - 1)?.All(carrot => carrot.IsInBasket) != true)
            return;
        var touched = StaticGameValues.LastTouchTime;
        After(
            Pause,
            () =>
            {
                if (StaticGameValues.LastTouchTime == touched && this is IGameCourse { AwaitsAnswer: true } course)
                    course.AskAgain();
            }
        );
    }

    protected override void OnCorrect(Answer answer) => GreenFrames[ChallengeId - 1].Active = true;

    /// <summary>The frame goes with the answer in it.</summary>
    protected override void OnChallengeEnding(int challenge)
    {
        base.OnChallengeEnding(challenge);
        GreenFrames[challenge - 1].Active = false;
    }
}
