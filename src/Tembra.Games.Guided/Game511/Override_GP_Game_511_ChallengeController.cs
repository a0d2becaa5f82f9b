/*
 * Narrows the movements of an option to its picture, so that the holder around it stays still when
 * the picture wiggles or grows.
 */
namespace Tembra.Games.Guided.Game511;

/// <summary>The picture in the right frame also swells slowly.</summary>
public sealed class Override_GP_Game_511_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.PassedByTap with
        {
            HintedOption = 1,
            GrowTime = 0.4,
            WiggleTime = 0.6,
            HintTime = 0.75,
        };

    /// <summary>
    /// When the base names no target, the null passes through and nothing is wiggled.
    /// </summary>
    protected override SceneObject? WiggleTarget(int option) => base.WiggleTarget(option)?.Part(OptionPart.Picture);

    protected override SceneObject GrowTarget(Answer answer) => answer.Object.Part(OptionPart.Picture);
}
