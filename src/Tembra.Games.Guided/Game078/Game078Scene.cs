/*
 * Fills a wagon with one animal per round and drives it off. Adapted replaces wrong choices that
 * ride already. Build hangs the tractor and wagon on one object and hands it to Keeps for the
 * animals, so that a single move at the end takes the whole ride along. The delivery is made
 * before the controller, which gets its Load, while Keeps needs the finished controller's
 * DeactivateCorrectOption.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Guided.Game078;

/// <summary>In the field, each animal that the child knows by its call hops onto the tractor's hay wagon.</summary>
public sealed class Game078Scene() : GuidedScene(78, Setting.Field, new AnimalSounds(level: 1))
{
    private static readonly Sprite Wagon = Composed.Drawn(
        "hay wagon",
        620,
        110,
        s =>
        {
            s.Bold(Forms.Box(-262, -50, 560, 30, 14), new Ink(Palette.Gold), 5);
            s.FlatWagon(18, 51, 576, deck: 81, Paints.Cherry);
        }
    );

    public override Sprite Icon => Pictures.Tractor;
    protected override Line Story => new("Who wants a ride on the hay wagon?", "¿Quién quiere pasear en la carreta?");

    /// <summary>Nobody who rides already is called again.</summary>
    protected override Round Adapted(Round round, int challenge)
    {
        // Challenges count from 1, so the third takes the right answers of the first two, and the
        // first takes none.
        var riding = Dealt.Take(challenge - 1).Select(dealt => dealt.Right[0].Value);
        var others = new AnimalSounds(level: 4).Rounds(Language, RoundCount, Number).Select(dealt => dealt.Right[0]);
        // The round's own wrong choices come first, and spares fill in only when fewer than two
        // remain. ExceptBy also drops repeated values: if cow and pig are the wrong choices and
        // the pig rides, the cow stays and the first spare that is neither riding nor a cow joins
        // it.
        return round with { Wrong = [.. round.Wrong.Concat(others).ExceptBy(riding, choice => choice.Value).Take(2)] };
    }

    /// <summary>How large an animal is beside the others.</summary>
    private static float SizeOf(object animal) =>
        animal == Pictures.Cow || animal == Pictures.Horse ? 1.8f
        : animal == Pictures.Pig || animal == Pictures.Sheep ? 1.2f
        : 0.95f;

    protected override void Build(Stage stage)
    {
        var ride = new SceneObject("Ride", stage.Play);
        var tractor = stage.Standing(Pictures.Tractor, new Vector2(-3.65f, -1.25f), size: 2.2f, ride, order: 3);
        stage.Standing(Wagon, new Vector2(1.05f, -1.2f), size: 7.75f, ride, order: 2);
        // Whoever gets a ride may be put down on the hay.
        stage.TakesAnswers(stage.Prop(Cards.Blank(Hue.Blue, 775, 170), new Vector2(1.05f, 0.75f)).Unseen());
        var delivery = new Delivery(stage);
        var game = stage.Controller(new GP_Game_78_ChallengeController { birdOption = delivery.Load });
        stage.Options(
            new()
            {
                On = Holders.Crate,
                Size = new(2.4f),
                Layout = Layout.Ground(y: -3.9f),
                Children = OptionStyle.Cards,
            }
        );
        foreach (var round in stage.Rounds)
        {
            var size = SizeOf(round.Right.Choice.Value);
            // Seats are 1.35 apart, from x -1.45 on. Half the size goes into the height, so that
            // large and small animals rest on one level: size 1.8 gives 0.7, and 0.95 gives 0.275.
            var seat = new Vector2(1.35f * round.Index - 1.45f, size / 2 - 0.2f);
            delivery
                .Keeps(round, game.DeactivateCorrectOption, seat, size, ride)
                .Play(tractor, Motions.Squash)
                .Sound(Sounds.Horn)
                .Wait(0.4);
        }
        stage.Ending.Before.Sound(Sounds.Engine).Move(ride, new Vector2(-0.6f, 0), seconds: 5);
    }
}
