/*
 * Builds the kitchen game, in which the chosen letter is carried into a pot of soup. Build lays
 * out two plates for each round, then hands the first round's pair to the controller as its left
 * and right side. A Delivery carries the letter, and its load is the controller's birdOption. Each
 * round keeps its letter at its own spot in the soup, with a splash as it arrives.
 */
using Tembra.Games.Guided.Sets.TwoSides;
using Tembra.Games.Sets.Matches;

namespace Tembra.Games.Guided.Game387;

/// <summary>
/// In the kitchen, the child finds the letter that a word starts with, and it plops into the alphabet soup.
/// </summary>
public sealed class Game387Scene() : GuidedScene(387, Setting.Kitchen.Without("pot"), new FirstLetter(level: 3))
{
    private const float TableTop = -2.6f;

    private static readonly Vector2 Soup = new(0, -1.15f);

    public override Sprite Icon => Pictures.Pot;
    protected override Line Story => new("We are cooking alphabet soup!", "¡Estamos cocinando sopa de letras!");

    protected override void Build(Stage stage)
    {
        stage.Subjects(new() { On = Holders.Frame, Area = Floor.Upper.Grown(-0.4f) });
        // Places ignores its arguments, so the plates stand at x = -3.4 and 3.4 in each round.
        stage.Options(
            new()
            {
                Count = 2,
                On = Holders.Plate,
                Size = new(3, 2.6f),
                Layout = Layout.Table(TableTop) with { Places = (_, _) => [new(-3.4f, TableTop), new(3.4f, TableTop)] },
                Children = OptionStyle.Cards,
            }
        );
        var delivery = new Delivery(stage);
        // The sides are read from the first round's options, so those must be laid out before
        // this.
        var game = stage.Controller(
            new ESP_GP_Game_387_ChallengeController
            {
                leftOption = stage.Rounds[0].Options[0].Object,
                rightOption = stage.Rounds[0].Options[1].Object,
                birdOption = delivery.Load,
            }
        );
        stage.TakesSides(game, game.WiggleOption);

        // The words whose letters are in the soup hang over it.
        stage.Exhibits(stage.Each(round => Holders.Frame.With(round.Matched())), new Vector2(-0.15f, 2.2f), step: 2.1f);
        var pot = stage.Prop(SoupPot.Picture, Soup, size: 3.1f, order: -1);
        // Letters are spread along the soup by round, and their height alternates: even indexes
        // lie at y = -1.07 and odd ones at -1.25, so that neighbours don't form a straight row.
        // The sound, the bubbles and the squash of the pot are chained to the letter's delivery.
        foreach (var round in stage.Rounds)
            delivery
                .Keeps(
                    round,
                    game.DeactivateCorrectOption,
                    Soup + new Vector2(stage.InRow(round, 0.43f), round.Index % 2 == 0 ? 0.08f : -0.1f),
                    size: 0.8f
                )
                .Sound(Sounds.Splash)
                .Effect(Fx.Bubbles, Soup)
                .Play(pot, Motions.Squash)
                .Wait(0.7);
    }
}
