/*
 * Lets options in bubbles be packed into a backpack, with story and rounds taken from
 * SeasonBackpack. Delivery and controller need each other: the controller gets packing.Load when
 * it is made, and Feeds then gets the controller's DeactivateCorrectOption, which fixes the order
 * of the lines in Build.
 */
using Tembra.Games.Sets.Packing;

namespace Tembra.Games.Guided.Game161;

/// <summary>
/// By the waterfall, the child finds what belongs to each season and packs it for a trip round the year.
/// </summary>
public sealed class Game161Scene() : GuidedScene(161, Setting.Waterfall, new Seasons(level: 1))
{
    public override Sprite Icon => Pictures.Backpack;

    protected override Line Story => SeasonBackpack.Story;

    protected override Round Adapted(Round round, int challenge) => SeasonBackpack.ToPack(round);

    protected override void Build(Stage stage)
    {
        var backpack = stage.Backpack();
        var packing = new Delivery(stage);
        var game = stage.Controller(new GP_Game_161ChallengeController { birdOption = packing.Load });
        stage.Options(
            new()
            {
                On = Holders.Bubble,
                Layout = Layout.Arc(y: 1, rise: 1.2f),
                Motion = Motions.Bob,
                Children = OptionStyle.Cards,
            }
        );
        packing.Feeds(backpack, game.DeactivateCorrectOption, Sounds.Snap);
        stage.KeepsPacked(backpack);
        // The controller's rules set Mouths.BySignal, so the scene signals the switches itself,
        // here and before the ending.
        stage.Intro.After.Signal(game.SwitchMouthResolver);
        stage.Ending.Before.Signal(game.SwitchtoFirstMouthResolver);
    }
}
