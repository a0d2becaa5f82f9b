/*
 * Draws the closed chest and the gold button, and builds the animation sets for the lid and the
 * button's rail. The clips take their names from the controller's trigger constants, which is how
 * a trigger set there reaches its clip here.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Sets.Treasure;

/// <summary>The chest, the holes in the sand and the gold button.</summary>
internal static class TreasureArt
{
    public static readonly Sprite ClosedChest = Drawn.Sprite(
        "closed chest in the sand",
        s =>
        {
            s.Shadow(0, 0, 100);
            s.ClosedChest(0, 0, 176, 76, Paints.Bark.Light(0.15f));
        }
    );

    public static readonly AnimationSet Lid = new AnimationSet().With(
        Bump(Game_183_ChallengeController.ChestOpen, Chests.OfGold),
        Bump(Game_183_ChallengeController.ChestClose, ClosedChest)
    );

    /// <summary>
    /// The "away" clip holds the scale at zero, so the button has no size until ButtonShow grows
    /// it.
    /// </summary>
    public static readonly AnimationSet ButtonMoves = new AnimationSet(
        new AnimationClip("away", 1, ClipEnd.Hold).Scale("", (0, 0))
    ).With(
        new AnimationClip(Game_183_ChallengeController.ButtonShow, 0.6f, ClipEnd.Hold)
            .Eased(Ease.OutBack)
            .Scale("", (0, 0), (0.6f, 1)),
        new AnimationClip(Game_183_ChallengeController.ButtonHide, 0.4f, ClipEnd.Hold).Scale("", (0, 1), (0.4f, 0))
    );

    public static Sprite GoldButton =>
        Controls.Button("gold button", Palette.Gold, s => s.Line("M-24 2L-7 20L25-18", Ink.Dusk, 13));

    /// <summary>
    /// The picture changes at the very start, hidden in the squash to 1.1 by 0.85. Hold then keeps
    /// the new look until another clip plays.
    /// </summary>
    private static AnimationClip Bump(string name, Sprite look) =>
        new AnimationClip(name, 0.4f, ClipEnd.Hold)
            .Frames("", (0, look))
            .Stretch("", (0, 1.1f, 0.85f), (0.2f, 0.96f, 1.08f), (0.4f, 1, 1));
}
