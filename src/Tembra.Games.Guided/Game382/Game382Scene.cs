/*
 * Sets out a shape game with three crabs under three bubbles. The options are laid out first,
 * because each crab takes its place from one of them, and the crabs then stay for all rounds. In
 * each round the crab under the right bubble dances, found by the position of that option in the
 * round's list.
 */
using Tembra.Games.Sets.ShapeBubbles;

namespace Tembra.Games.Guided.Game382;

/// <summary>
/// On the sea bed, three crabs blow bubbles with shapes in them, and the crab with the right one dances.
/// </summary>
public sealed class Game382Scene() : GuidedScene(382, Setting.UnderWater, new FlatShapes(level: 3))
{
    public override Sprite Icon => Pictures.Crab;
    protected override Line Story =>
        new("The crabs are blowing shape bubbles!", "¡Los cangrejos hacen burbujas con figuras!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new GP_Game_382ChallengeController());
        stage.Options(
            new()
            {
                On = Holders.Bubble,
                Size = new(3),
                Layout = Layout.Arc(y: 0.4f, rise: 1),
                Motion = Motions.Bob,
            }
        );
        stage.Exhibits(stage.Each(round => round.InBubble()), new Vector2(0, 0.8f), step: 2.1f);
        // Made from round 1 only, one crab per option and in the same order, keeping the bubble's
        // x but standing at -3.4.
        var crabs = stage
            .Rounds[0]
            .Options.ConvertAll(option =>
                stage.Standing(Pictures.Crab, option.Home with { Y = -3.4f }, size: 2.1f).Animated(Motions.Sway)
            );
        // The controller's rules leave the change of speaker to signals, so these two give the
        // rounds the second mouth and the ending the first.
        stage.Intro.After.Signal(game.SwitchToSecondMouthResolver);
        stage.Ending.Before.Signal(game.SwitchToFirstMouthResolver);
        stage.PointsAtOptionsWith(game.WiggleOption);
        foreach (var round in stage.Rounds)
        {
            // Relies on the options keeping their order and places from round to round: if the
            // right one is second, the second crab dances.
            var dancer = crabs[round.Options.IndexOf(round.Right)];
            round.Question.Before.Sound(Sounds.Bubbles);
            // Bubbles rise from one unit above each crab, so they give no clue to the right one.
            crabs.ForEach(crab => round.Question.Before.Effect(Fx.Bubbles, crab.Position + Vector2.UnitY));
            round.Correct.Before.Play(dancer, Motions.SideToSide);
            round.Correct.After.Play(dancer, Motions.Hop).Sound(Sounds.Pop).Effect(Fx.Pop, round.Right.Home, 2);
        }
    }
}
