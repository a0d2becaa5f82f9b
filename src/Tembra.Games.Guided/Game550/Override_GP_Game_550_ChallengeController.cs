namespace Tembra.Games.Guided.Game550;

/// <summary>An option is a cloud, its picture and two puffs. The right one's cloud changes, and a wrong one does not fade.</summary>
public sealed class Override_GP_Game_550_ChallengeController : GuidedController
{
    private const double LastFadeTime = 0.35;

    /// <summary>By option.</summary>
    public required Sprite[] orignalAnswerCloud;

    /// <summary>For an option on the right, and for one on the left.</summary>
    public required Sprite[] correctAnswerCloud;

    private OptionDataContainer? tempItem;
    public override PlayRules PlayRules { get; } =
        PlayRules.Hinting with
        {
            Demonstration = Demonstration.None,
            ThirdWrongAnswer = GiveUpRule.Passed with { CountsSuccess = false },
        };

    public void CorrectAnswerChallenge2Wiggle(SceneObject t) => WiggleOptionInfinite(t);

    public void Challenge3FadeOutOptionContainer()
    {
        if (tempItem is not null)
            FadeOutOptionSprites(tempItem, LastFadeTime, 0);
    }

    public void UpdateSuccessfulCompleteChallenges() =>
        uniGameControllerInstance.successfullCompleteChallenges = GradedChallenges;

    protected override SceneObject? WiggleTarget(int option) => base.WiggleTarget(option)?.Part(OptionPart.Picture);

    protected override void OnOptionsShown(int challenge)
    {
        foreach (var (option, cloud) in Options.Zip(orignalAnswerCloud))
            FrameOf(option).Sprite = cloud;
    }

    protected override void OnCorrect(Answer answer)
    {
        tempItem = answer.Option;
        UpdateCorrectAnswerCloud(answer.Option);
    }

    protected override void FadeWrongAnswer(Answer answer) { }

    private void UpdateCorrectAnswerCloud(OptionDataContainer item)
    {
        if (item.interactionObject.Name.Contains('L'))
            FrameOf(item).Sprite = correctAnswerCloud[1];
        else if (item.interactionObject.Name.Contains('R'))
            FrameOf(item).Sprite = correctAnswerCloud[0];
    }
}
