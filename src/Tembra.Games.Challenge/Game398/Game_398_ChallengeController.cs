namespace Tembra.Games.Challenge.Game398;

/// <summary>Pieces are dragged from the host's table, and the third wrong drop ends a challenge.</summary>
public sealed class Game_398_ChallengeController : ChallengeController
{
    private const float DimmedTarget = 0.5f;
    private const double DimTime = 0.5;

    public required SceneObject sovi;

    public override PlayRules PlayRules { get; } = PlayRules.ThreeTries with { CelebrationTrigger = "Table_Correct" };

    public void OnNextChallengeFadeInOptions() =>
        FadeOptions(option => option.interactionObject.Picture().Color != Color.White, FadeSpeed, 1);

    protected override void OnCorrect(Answer answer) => sovi.Require<Animator>().SetTrigger("Sovi_Table_celebration");

    protected override async Task RefuseDrop(Answer answer)
    {
        if (!GivesUp)
        {
            await base.RefuseDrop(answer);
            return;
        }

        SendHome(answer.Object, reopenInput: false);
        PlayWrongSound(answer);
        await WaitForSecondAsync(WrongDropDelay);
        await OnThirdMistake();
    }

    protected override void OnAnswerSeen(int challenge)
    {
        if (effectManagerInstance.shouldWrongAnswerShowBack)
            foreach (var target in Options.SelectMany(option => option.targetObjData))
                Fade(target.targetObject, DimmedTarget, DimTime);
    }
}
