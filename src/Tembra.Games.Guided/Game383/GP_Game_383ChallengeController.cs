/*
 * Makes the holder move with its option: both the growing and the wiggling are redirected from the
 * option's object to its parent. The scene therefore has to put every option inside a holder.
 */
namespace Tembra.Games.Guided.Game383;

/// <summary>It is an option's holder that grows or wiggles.</summary>
public sealed class GP_Game_383ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Mouths = Mouths.BySignal,
            WrongWiggle = WiggleMoment.AfterScore,
            WigglesBelow = 3,
            RefreshesOptionsAtEnd = true,
            Cheer = Cheer.Plain | Cheer.Grow,
        };

    public void WiggleOption(int optionId) => OptionWiggle(optionId);

    protected override SceneObject GrowTarget(Answer answer) => answer.Object.Parent!;

    /// <summary>
    /// An option for which the base finds no target gives null here.
    /// </summary>
    protected override SceneObject? WiggleTarget(int option) => base.WiggleTarget(option)?.Parent;
}
