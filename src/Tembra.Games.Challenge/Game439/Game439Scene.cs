/*
 * Stages flowers whose pictures are told apart by their last sound, with a bee that visits the
 * chosen one and honey earned on a shelf. The third challenge is open: Adapted gives it two right
 * words, and one of them is enough. What depends on the flower tapped is therefore worked out in
 * signals from the controller's ansId, while the rest is fixed when the stage is built.
 */
using Tembra.Art.Sketching;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Challenge.Game439;

/// <summary>
/// In the field, the child finds the flower whose picture ends with a sound, and a bee makes honey from it.
/// </summary>
public sealed class Game439Scene() : ChallengeScene(439, Setting.Field, new LastSounds(level: 2))
{
    /// <summary>
    /// The height on which the forks, the hive and the honey all stand, so that they move together
    /// when it changes.
    /// </summary>
    private const float Shelf = 1.2f;
    private static readonly Vector2 Perch = new(-3, 2.8f);

    /// <summary>Two forked sticks, which hold the branch that the hive hangs from.</summary>
    private static Sprite Forks =>
        Drawn.Sprite(
            "forked sticks",
            s =>
                s.Bold(
                    Forms.Tube("M-50 0V-136M50 0V-136M-60-150L-50-134L-40-150M40-150L50-134L60-150", 9),
                    new Ink(Palette.Brown),
                    2
                )
        );

    /// <summary>
    /// An empty picture, given to the flowers that were not chosen so that the explanation shows
    /// nothing for them.
    /// </summary>
    private static readonly Sprite Nothing = Composed.Drawn("nothing", 2, 2, _ => { });

    public override Sprite Icon => Pictures.Bee;

    protected override Line Story => new("The bee is buzzing from flower to flower!", "¡La abeja va de flor en flor!");

    protected override Round Adapted(Round round, int challenge)
    {
        if (challenge != Game_439_ChallengeController.OpenChallengeId)
            return round;
        // Finds the sound by looking for the list that holds the round's right word, and throws if
        // no list does. The right words are then the first two of that list, so the word looked up
        // need not be among them.
        var (sound, words) = SoundWords.Last(this.OwnDealer()).First(list => list.Value.Contains(round.Right[0].Value));
        return round with
        {
            Question = Says($"Find one that ends with /{sound}/.", $"Busca una que termine con /{sound}/."),
            Explanation = Says($"It ends with /{sound}/.", $"Termina con /{sound}/."),
            Right = [.. words.Take(2).Select(word => Choices.Spoken(word))],
        };
    }

    protected override void Build(Stage stage)
    {
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = Holders.Flower,
                Size = new(3, 2.9f),
                Layout = Layout.Ground(y: -3.7f, width: 10.6f),
                Motion = Motions.Sway,
            }
        );
        stage.Reunites(round => round.Answer, level: -3.8f, size: 1.9f);
        // The controller picks from the first array by challenge and from the second by option,
        // because in the open challenge the place of the answer is known only after the tap.
        var game = stage.Controller(
            new Game_439_ChallengeController
            {
                oppSparkle = stage.Each(round => Fx.Sparkle.At(round.Right.Home)),
                opp3Sparkle = stage.SparklesAtOptions(),
            }
        );
        // Challenge ids count from 1 and the list from 0, so the third challenge is at index 2.
        var open = stage.Rounds[Game_439_ChallengeController.OpenChallengeId - 1];
        // One tap settles the open round, so its second turn is dropped. This needs the two right
        // words from Adapted, as RemoveAt throws if there is no second turn.
        open.Turns.RemoveAt(1);
        open.Correct.Before.Signal(
            () =>
            {
                // Compares with the tapped object when the signal runs, so the other right flower
                // is blanked as well as the wrong ones.
                foreach (var other in open.Options.Where(option => option.Object != game.OptionObject(game.ansId)))
                    other.ExplainedAs = Nothing;
            },
            "explain the chosen flower alone"
        );

        var bee = stage.Prop(Pictures.Bee, Perch, size: 1.05f, order: 40).Animated(Motions.Bob);
        // The target is read as the signal runs, since ansId has no answer in it while the stage
        // is being built. The bee stops 1.75 above the middle of the flower.
        stage
            .Every(round => round.Correct.Before)
            .Sound(Sounds.Bee)
            .Signal(
                () => bee.ArcTo(game.OptionObject(game.ansId).Position + 1.75f * Vector2.UnitY, 1, 0.9),
                "fetch nectar"
            );
        stage.Every(round => round.Correct.After).Move(bee, Perch, 0.7, hop: 0.6f);
        stage.Shelf(460, new Vector2(1.6f, Shelf), order: -9);
        // Shares its x with the hive, which hangs 1.05 above the shelf, so the two have to be
        // moved together.
        stage.Prop(Forks, new Vector2(-0.4f, Shelf), order: -2);
        stage.Prop(Pictures.Hive, new Vector2(-0.4f, Shelf + 1.05f), size: 1.6f);
        // Jars stand in a row around x 2.4, 0.75 apart, to the right of the hive.
        stage.Earns(
            round => stage.Standing(Pictures.Honey, new Vector2(2.4f + stage.InRow(round, 0.75f), Shelf), size: 0.7f),
            Sounds.Drip
        );
    }
}
