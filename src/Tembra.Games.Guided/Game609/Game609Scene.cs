/*
 * Builds a stage of four shapes on plates, a stall above them that collects a cookie per round,
 * and a closing row of the shapes that were found. The first two rounds are easier: one wrong
 * shape wobbles, is named and turns faint. The scene chooses that shape and times the fade, while
 * the controller does the fading and keeps the shape from being tapped.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Guided.Game609;

/// <summary>
/// At the market, the child finds shapes on plates, with one ruled out at first, and the baker stacks up cookies.
/// </summary>
public sealed class Game609Scene() : GuidedScene(609, Setting.Market, new FlatShapes(level: 4))
{
    private const float TableTop = -2.6f;
    private const int HelpedRounds = 2;
    private const int RuledOut = 3;
    private const float ShelfTop = 1;

    private static readonly Sprite Posts = Drawn.Sprite(
        "cookie stall",
        s => s.MarketStall(0, 350, 790, height: 560, Paints.Rose)
    );

    /// <summary>Holds its shape close to the rim, so that the sides can be counted.</summary>
    private static readonly Holder FullPlate = new(Holders.Plate.Sprite, Composed.Around(0, -2, 140, 130));

    public override Sprite Icon => Pictures.Cookie;

    protected override Line Story =>
        new("We get a cookie for every shape we find!", "¡Ganamos una galleta por cada figura que encontremos!");

    protected override void Build(Stage stage)
    {
        // RightAt puts the right answer at index 0 in round 1 and at index 1 in round 2, so it
        // cannot fall on index 3, which is ruled out there. Later rounds give null and fix no
        // place.
        stage.Options(
            new()
            {
                Count = 4,
                On = FullPlate,
                Layout = Layout.Table(TableTop),
                RightAt = round => round <= HelpedRounds ? round - 1 : null,
            }
        );
        // The array has an entry for each round, null after the second, because the controller
        // looks it up by challenge.
        var game = stage.Controller(
            new Override_GP_Game_609_ChallengeController
            {
                tutorialId = 0,
                continuouslyOptionRotationId = 1,
                ruledOut = stage.Each(round => round.Number <= HelpedRounds ? round.Options[RuledOut].Object : null),
            }
        );
        stage.PointsOutAfterHint(game.WiggleOptions);
        foreach (var round in stage.Rounds.Take(HelpedRounds))
        {
            // The shape wobbles and is named while still fully visible; fading it first would hide
            // what the words are about.
            var (shape, naming) = (round.Options[RuledOut].Object, round.Options[RuledOut].Choice.Naming);
            round.Question.After.Play(shape, Motions.Wobble).Say(naming).Signal(game.Fadeoptions);
        }

        stage.Prop(stage.Furniture.Table(786, 22).WithPivot(0.5f, 0.75f), new Vector2(0, ShelfTop), order: -8);
        stage.Prop(Posts, new Vector2(0, ShelfTop), order: -9);
        stage.Gathers(
            round =>
                stage.Standing(
                    Pictures.Cookie,
                    new Vector2(stage.InRow(round, step: 1.35f), ShelfTop),
                    size: 1.15f,
                    order: 5
                ),
            Sounds.Ding
        );
        stage.Reunites(round => FullPlate.With(round.Right.Choice.Picture), level: TableTop, step: 1.75f, size: 1.6f);
    }
}
