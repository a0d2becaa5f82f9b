namespace Tembra.Games.Guided.Game550;

/// <summary>
/// An option is a cloud, its picture and two puffs. The right one's cloud changes, and a wrong one does not fade.
/// </summary>
public sealed class Override_GP_Game_550_ChallengeController : GuidedController
{
    /// <summary>By option.</summary>
    public required Sprite[] correctAnswerCloud;

    public override PlayRules PlayRules { get; } =
        PlayRules.Hinting with
        {
            Demonstration = Demonstration.None,
            ThirdWrongAnswer = GiveUpRule.Passed with { CountsSuccess = false },
            FullMarks = FullMarks.AtEnd,
        };

    protected override Sprite RightFrame => correctAnswerCloud[ansId];

    protected override SceneObject? WiggleTarget(int option) => base.WiggleTarget(option)?.Part(OptionPart.Picture);
}
