/*
 * Sets up a round in which one of four plates holds the right letter, which then flies into the
 * soup pot. The framed words of the rounds hang above the pot, and each letter has its own landing
 * spot. The controller only changes the rules, so the whole ending is written into the round's
 * Solved timeline.
 */
using Tembra.Games.Sets.Matches;

namespace Tembra.Games.Challenge.Game387;

/// <summary>
/// In the kitchen, the child picks a word's first letter from four plates, and it flies into the alphabet soup.
/// </summary>
public sealed class Game387Scene() : ChallengeScene(387, Setting.Kitchen.Without("pot"), new FirstLetter(level: 3))
{
    private const float TableTop = -2.6f;
    private static readonly Vector2 Soup = new(0, -1.4f);

    public override Sprite Icon => Pictures.Soup;

    protected override Line Story => new("We are cooking alphabet soup!", "¡Estamos cocinando sopa de letras!");

    protected override void Build(Stage stage)
    {
        stage.Controller(new Game387_ChallengeController());
        stage.Subjects(new() { On = Holders.Frame, Area = Floor.Upper.Grown(-0.4f) });
        // Two plates on either side leave the middle of the table free for the pot. Count and the
        // list of places have to agree.
        stage.Options(
            new()
            {
                Count = 4,
                On = Holders.Plate,
                Layout = Layout.Table(TableTop) with
                {
                    Places = (_, _) =>
                        [new(-4.25f, TableTop), new(-2.15f, TableTop), new(2.15f, TableTop), new(4.25f, TableTop)],
                },
            }
        );
        // The words whose letters are in the soup hang over it.
        stage.Exhibits(stage.Each(round => Holders.Frame.With(round.Matched())), new Vector2(-0.15f, 2.2f), step: 2.1f);
        var pot = stage.Prop(SoupPot.Picture, Soup, size: 2.5f, order: -1);
        foreach (var round in stage.Rounds)
        {
            // Letters lie side by side and alternate in height, at y = -1.34 for even rounds and
            // -1.48 for odd ones, so that they look afloat.
            var spot = Soup + new Vector2(stage.InRow(round, 0.36f), round.Index % 2 == 0 ? 0.06f : -0.08f);
            stage.Toss(round.Solved.After, round.Right, spot, size: 0.65f);
            // The wait lasts as long as the flight, so that splash, bubbles and squash come when
            // the letter lands.
            round
                .Solved.After.Wait(Tossing.Time)
                .Sound(Sounds.Splash)
                .Effect(Fx.Bubbles, Soup)
                .Play(pot, Motions.Squash)
                .Wait(0.5);
        }
    }
}
