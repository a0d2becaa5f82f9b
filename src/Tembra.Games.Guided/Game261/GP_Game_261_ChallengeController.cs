namespace Tembra.Games.Guided.Game261;

/// <summary>A card game whose demonstration has three cards of its own, and whose later challenges have two.</summary>
public sealed class GP_Game_261_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.SameCards with
        {
            Mouths = Mouths.FirstAtEnd | Mouths.GesturesAtEnd,
            WrongWiggle = WiggleMoment.AfterJump,
        };

    private SceneObject middleOptionOpp1 => OptionObject(1);

    private SceneObject rightOptionOpp1 => OptionObject(2);

    public void WiggleMiddleOption()
    {
        if (IsDemonstrating)
            Wiggles.Shake(middleOptionOpp1);
    }

    protected override SceneObject? WiggleTarget(int option) =>
        IsDemonstrating && option == 1 ? rightOptionOpp1 : base.WiggleTarget(option);
}
