/*
 * Stages a reading game in which two versions of each word hang in one place. Build looks up the
 * words in the current language, then makes for each round a spaced version and a hidden whole
 * one, and gives the pairs to the controller. Before a question the word is sounded out and a
 * signal has the controller exchange the two. Solving the round sends the frog to the right
 * picture and then home. Words, pairs and rounds are matched by index, so their order must stay
 * the same.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.Readings;

namespace Tembra.Games.Guided.Game527;

/// <summary>
/// By the pond, letters that stand apart slide together into a word, and the frog jumps to its picture.
/// </summary>
public sealed class Game527Scene() : GuidedScene(527, Setting.Pond, new ReadTheWord(level: 1))
{
    private static readonly Vector2 WordPlace = new(0, 2.8f);
    private static readonly Vector2 Pad = new(0, -2.5f);

    public override Sprite Icon => Pictures.Frog;

    protected override Line Story =>
        new(
            "Where should the frog jump? The words will tell us!",
            "¿Adónde saltará la rana? ¡Las palabras nos lo dirán!"
        );

    /// <summary>
    /// The controller finds its words at ChallengeId - 1, so there must be a pair for each
    /// challenge; Build makes one per round.
    /// </summary>
    protected override int RoundCount => Override_GP_Game_527_ChallengeController.FramedChallenges;

    /// <summary>A frog sits on the stage, so it would look like one more answer.</summary>
    protected override bool Suits(Round round, int challenge) => !round.Offers(Pictures.Frog);

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        // The first right answer of each lesson must hold a Thing, or the cast throws. The array
        // is read by round.Index below.
        var words = stage
            .Each(round => (Thing)round.Lesson.Right[0].Value)
            .Select(thing => Language == Language.Spanish ? thing.Spanish.Name : thing.English.Name)
            .ToArray();
        // For "cat", the first picture is a pole with the cards c, a and t, and the second is one
        // card with the whole word, unseen at first. FadeInMidWords starts to fade the first over
        // 0.5 and brings in the second after 0.2, so the two overlap and seem to slide together.
        var game = stage.Controller(
            new Override_GP_Game_527_ChallengeController
            {
                midWords = stage.Each(round => new MidWords(
                    Hang(
                        round,
                        OnPole(Groups.Line([.. words[round.Index].Select(letter => Cards.Letter(letter, Hue.Brown))]))
                            .Fitted(8, 2)
                    ),
                    Hang(round, Cards.Word(words[round.Index], Hue.Brown).Fitted(6, 2.2f)).Unseen()
                )),
            }
        );
        stage.Options(
            new()
            {
                Count = 2,
                OnHue = FrameProps.Crate,
                Size = new(2.3f),
                Motion = Motions.Bob,
                Layout = Layout.At(Card(-1), Card(1)) with { Anchor = 0 },
                Children = [OptionPart.HolderPerRound, OptionPart.Mark],
            }
        );
        stage.RevealsAndHints(game);
        foreach (var side in (int[])[-1, 1])
            stage.Prop(WoodlandArt.LilyPad, Card(side), size: 3.1f, order: -8).Animated(Motions.Bob);
        var frogPad = stage.Prop(Holders.LilyPad, Pad, size: 1.9f, order: -6);
        var frog = stage.Prop(Pictures.Frog, Pad + Vector2.UnitY * 0.4f, size: 1.3f, order: 30);
        foreach (var round in stage.Rounds)
        {
            round
                .Question.Before.Say(ShortWords.SoundedOut(words[round.Index]))
                .Signal(game.FadeInMidWords)
                .Sound(Sounds.Whoosh);
            round.Solved.Before.Sound(Sounds.Ribbit).Move(frog, round.Right.Home + Vector2.UnitY * 1.7f, 0.7, hop: 1);
            // The position is read while the stage is being built, so it is the starting place,
            // (0, -2.1), and not wherever the frog has jumped to by then.
            round.Solved.After.Move(frog, frog.Position, 0.7, hop: 1);
        }
        // The step of 2.95 is the distance from the middle to a side card, so the answers and the
        // words above them keep the same spacing.
        stage.Reunites(round => round.Answer, Card(0).Y, step: Card(1).X, size: 1.9f);
        stage.ExhibitsWords(Holders.Cloud, new Vector2(0, 2.1f), step: Card(1).X);
        // The small pad gives way to a larger one at (0, -2.65), and the frog lands 2.4 above its
        // centre, at y -0.25.
        stage
            .Ending.Before.Hide(frogPad)
            .Show(stage.Prop(WoodlandArt.LilyPad, Card(0), size: 2.7f, order: -8).Hidden())
            .Sound(Sounds.Ribbit)
            .Move(frog, Card(0) + 2.4f * Vector2.UnitY, 0.7, hop: 1);

        // Being parented to the round's group ties each word to its own round, though they share
        // one place.
        SceneObject Hang(StagedRound round, Sprite word) =>
            stage.Prop(word, WordPlace, parent: round.Group).HeldUp(stage);
    }

    /// <summary>The pole carries the letters between the posts.</summary>
    private static Sprite OnPole(Sprite letters)
    {
        var size = letters.PixelSize;
        return Composed.Painted(
            $"{letters.Name} on a pole",
            size.X,
            size.Y,
            canvas =>
            {
                // The pole stops 40 short of each edge: at a width of 600 it runs from -260 to
                // 260. It is painted before the letters so that they cover it, and it needs a
                // width above 80.
                new Sketch(canvas).Bold(Forms.Box(40 - size.X / 2, -11, size.X - 80, 22), Paints.Timber, 4);
                canvas.DrawFitted(letters, Composed.Around(0, 0, size.X, size.Y));
            }
        );
    }

    /// <summary>Where the pictures stand, to the left and right of the frog.</summary>
    private static Vector2 Card(int side) => new(2.95f * side, -2.65f);
}
