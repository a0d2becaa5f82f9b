namespace Tembra.Games.Challenge.Game386;

/// <summary>Every option has a target of its own. One that is dropped on another goes home and wiggles.</summary>
public sealed class Game_386ChallengeController : ChallengeController
{
    public const string TubWiggle = "TubWiggle";

    /// <summary>The name of what plays on a filled target.</summary>
    public const string Sparkle = "Sparkle";

    public override PlayRules PlayRules => PlayRules.ThreeTries;

    /// <summary>Takes the trimmings of a right drop off an option's filled target.</summary>
    public void DeactivateGameObject(SceneObject optionObj, int objID)
    {
        var filled = FilledTarget(optionObj, objID);
        filled.Part(Controls.Tick.Name).Active = filled.Part(Sparkle).Active = false;
    }

    public void DeactiavteOptionOnSkip(SceneObject optionObj, int objID) =>
        FilledTarget(optionObj, objID).Active = true;

    public override void SkipAnimFinished()
    {
        foreach (var (index, option) in RightOptions())
        {
            DeactiavteOptionOnSkip(option, index);
            DeactivateGameObject(option, index);
            option.Active = false;
        }
        base.SkipAnimFinished();
    }

    /// <summary>An idle child is prompted, but the challenge waits on.</summary>
    protected override void TimeOut() { }

    protected override void ScoreCorrectDrop(Answer answer)
    {
        ShowFrontAvatar();
        CountCorrectAnswer(answer);
        // A full target takes nothing that is meant for the one beside it.
        answer.Target!.targetObject!.Require<Collider>().Enabled = false;
        if (HasAllCorrectAnswers)
            FadeRemainingOptions(answer);
        RecordAnswer(answer);
    }

    protected override Task FollowUpDrop(Answer answer) => PlayFeedbackAndHold(answer, 0.5);

    protected override Task RefuseDrop(Answer answer)
    {
        var section = WrongDropTime(answer);
        SendHome(answer.Object, reopenInput: Rules.canClickDuringWrongAnswerPrompt || section == 0);
        answer.Object.Get<Animator>()?.SetTrigger(TubWiggle);
        if (section == 0)
            return Task.CompletedTask;

        PlayWrongSound(answer);
        if (GivesUp)
            SkipAfter3WrongAns();
        else
            JumpToSpecificTime(section);
        return Task.CompletedTask;
    }

    protected override void FadeCorrectOptions()
    {
        foreach (var (index, option) in RightOptions())
            DeactivateGameObject(option, index);
    }

    /// <summary>What the game itself puts in place earns no tick.</summary>
    protected override void OnLost(int challenge)
    {
        foreach (var (index, option) in RightOptions().Where(entry => !FilledTarget(entry.Item2, entry.Item1).Active))
            DeactivateGameObject(option, index);
    }

    private IEnumerable<(int, SceneObject)> RightOptions() =>
        Options
            .Index()
            .Where(entry => entry.Item.IsCorrect)
            .Select(entry => (entry.Index, entry.Item.interactionObject));

    private SceneObject FilledTarget(SceneObject optionObj, int objID) =>
        Options[optionObj.Require<InteractionManager>().sequanceId].targetObjData[objID].spriteObject!;
}
