/*
 * Stages a rhyming game in which the host's word is given and the child finds its partner. Build
 * first lays out the cards of the rounds through OfferCards, because the controller's rocking hint
 * hangs on the holder of one of them. It then scripts speech, ticks and the flight of the answer
 * onto the list, with signals that call the controller in a fixed order. The lesson's two right
 * words thus split into the host's card, option 0, and the answer. Finished pairs gather on the
 * board at the end.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game259;

/// <summary>
/// In the tree house, the host picks one picture and the child finds its rhyme, to tick off the parrot's list.
/// </summary>
public sealed class Game259Scene() : GuidedScene(259, Setting.TreeHouse, new RhymingPairs(level: 2))
{
    private static readonly Vector2 List = new(0.5f, 2.1f);
    private const double HopTime = 0.5;

    /// <summary>Where the two words of a rhyme stand on it.</summary>
    private static readonly Vector2[] Listed = [List + new Vector2(-0.85f, 0.3f), List + new Vector2(0.85f, 0.3f)];
    /// <summary>
    /// The host's card takes the first place; the wider gap after it sets the child's two cards
    /// apart.
    /// </summary>
    private static readonly Vector2[] Places = [new(-3.6f, -2.2f), new(0.95f, -2.2f), new(3.95f, -2.2f)];
    private static readonly Line FindIt = new("Which one rhymes with that word?", "¿Cuál rima con esa palabra?");

    /// <summary>
    /// Swings 5 degrees to either side once a second. The clip bears the name of the trigger that
    /// the controller sets, and the empty path turns the object that holds the animator.
    /// </summary>
    private static readonly AnimationClip Rocking = new AnimationClip(
        GP_Game_259_ChallengeController.WiggleTrigger,
        1,
        ClipEnd.Loop
    ).Rotate("", (0, 0), (0.25f, 5), (0.75f, -5), (1, 0));

    /// <summary>A board hung from the branches.</summary>
    private static readonly Sprite Board = Drawn.Sprite(
        "rhyme list",
        s =>
        {
            s.Line("M-130-260V-110M130-260V-110", new Ink(Palette.Brown), 6);
            // The bar ends at -170 and the board, drawn after it, begins at -180, so the overlap
            // hides the joint.
            s.Solid(Box(-370, 88, 200, 16, 8), new Ink(Palette.Brown), 4);
            s.Bold(Box(-180, -125, 360, 250, 20), new Ink(Palette.Wood), 6);
            s.Flat(Box(-166, -111, 330, 220, 12), new Ink(Palette.Paper));
        }
    );

    public override Sprite Icon => Pictures.Parrot;

    protected override Line Story =>
        new("The parrot is making a list of rhymes!", "¡El loro está haciendo una lista de rimas!");

    protected override void Build(Stage stage)
    {
        stage.NeedsOneAnswer();
        stage.HowToPlay = Patter.TapIt;
        stage.Prop(Board, List, order: -8);
        var parrot = stage.Prop(Pictures.Parrot, new Vector2(-3.1f, 2), size: 2.2f);
        foreach (var round in stage.Rounds)
            OfferCards(stage, round);
        // HintedChallenge counts from 1 and Rounds from 0. The options exist only once OfferCards
        // has run.
        var hinted = stage
            .Rounds[GP_Game_259_ChallengeController.HintedChallenge - 1]
            .Options.Last(option => option.IsRight);
        // The halo marks the host's word on the list and the tick the child's. The animator sits
        // on the card's holder, so the card rocks along with its parent, and RestTrigger leads to
        // no clip.
        var game = stage.Controller(
            new GP_Game_259_ChallengeController
            {
                demoCheckBox = Marking(Lights.Halo(95), new(-0.7f, 0.3f), order: -1),
                givenAnswerCheckBox = Marking(Controls.Tick.Fitted(0.8f, 0.8f), new(0.95f, -0.85f), order: 1),
                sparklesForDemo = Fx.Twinkle.At(Places[0]),
                WiggleController = hinted.Object.Parent!.Add(
                    new Animator
                    {
                        States = new AnimationSet()
                            .With(Rocking)
                            .OnTrigger(GP_Game_259_ChallengeController.RestTrigger, null),
                    }
                ),
            }
        );
        stage.RevealOptions = game.FadeInOptions;
        // During the demonstration FadeInOptions has to run twice: the first call brings in the
        // child's two cards, the second the host's. This signal is one call and RevealOptions
        // provides for the other.
        stage.Rounds[0].Question.Before.Wait(0.6).Signal(game.FadeInOptions);
        foreach (var round in stage.Rounds)
        {
            // Read from the lesson, because OfferCards clears the name on the card's own choice.
            var given = round.Lesson.Right[0].Name!;
            round
                .Question.Speech.Clear()
                .Say(new("Here is my word.", "Esta es mi palabra."))
                .Signal(game.WiggleLeftOption)
                .Say(given);
            // The first call in a challenge lights the halo and flips the controller's flag, so
            // that the next one, on the answer, shows the tick. Without this call the answer would
            // light the halo instead.
            round
                .Question.Speech.Signal(game.SetActiveCheckBox)
                .Signal(game.sparklesForDemo.Play)
                .Sound(Sounds.Ding)
                .Say(FindIt);
            round.Prompt.Speech.Clear().Signal(game.WiggleLeftOption).Say(given + FindIt);
            // Options 1 and 2 are the child's cards; option 0 has already wiggled with the spoken
            // word.
            round.Prompt.After.Signal(game.WiggleMiddleOption).Wait(0.5).Signal(() => game.OptionWiggle(2)).Wait(0.5);
            Sprite[] pair = [.. round.Lesson.Right.Select(word => word.Picture)];
            Write(pair[0], Listed[0]);
            // Gap and answer share one spot on the list, so filling the gap is a swap of which one
            // is active.
            var (gap, answer) = (Write(Choices.Gap, Listed[1]), Write(pair[1], Listed[1]).Hidden());
            round.FillsGap(() => (gap.Active, answer.Active) = (false, true));
            // The position is read when the signal fires, not while the scene is built, so the
            // picture starts from where the card is then.
            round
                .Correct.Before.Signal(() => answer.Position = round.Right.Object.Position, "take it from its card")
                .Move(answer, Listed[1], HopTime)
                .Sound(Sounds.Chirp)
                .Play(parrot, Motions.Hop);

            // In the end, the whole list is read.
            var (row, column) = Math.DivRem(round.Index, 2);
            // Entries stand two to a row, at -0.95 and 0.95, and the last one is centred. Of five
            // rounds, index 4 has row 2 to itself.
            var side = round == stage.Rounds[^1] ? 0 : 1.9f * column - 0.95f;
            var entry = stage
                .Prop(Groups.Line(pair).Fitted(1.7f, 0.8f), List + new Vector2(side, 0.85f - 0.85f * row))
                .Hidden();
            stage.Ending.Before.Enters(entry);

            SceneObject Write(Sprite picture, Vector2 at) =>
                stage.Prop(picture.Fitted(1.55f, 1.55f), at, parent: round.Group, order: 1);
        }

        // Returns one renderer per round in round order, which the controller indexes by
        // challenge. They start hidden until SetActiveCheckBox activates and fades them in.
        SpriteRenderer[] Marking(Sprite mark, Vector2 at, int order) =>
            stage.Each(round => stage.Prop(mark, List + at, parent: round.Group, order: order).Hidden().Picture());
    }

    /// <summary>
    /// The host's card lies first. It is no answer, so that only the child's is demonstrated and counted.
    /// </summary>
    private static void OfferCards(Stage stage, StagedRound round)
    {
        var (given, rhyme, stranger) = (
            round.Lesson.Right[0] with
            {
                Name = null,
            },
            round.Lesson.Right[1],
            round.Lesson.Wrong[0]
        );
        // The rhyme lies in the middle in rounds 1 and 4 and on the right in rounds 2, 3 and 5, so
        // its place gives nothing away.
        Choice[] choices = round.Number % 3 == 1 ? [given, rhyme, stranger] : [given, stranger, rhyme];
        foreach (var (choice, place) in choices.Zip(Places))
        {
            var holder = new SceneObject("Holder", round.Group) { Position = place };
            var card = stage
                .Prop(Cards.Picture(choice.Picture, choice == given ? Hue.Yellow : Hue.Blue), place, size: 2.5f, holder)
                .AsOption();
            // Starts invisible, because FadeInOptions is what brings the cards up.
            card.Picture().Alpha = 0;
            round.Offer(card, choice, choice == rhyme);
            if (choice == given)
                round.AlsoPulledTo.Add(card);
        }
        // Added after the loop, since Right and Options are filled by the offers. The turn pairs a
        // tap on the rhyme with one on the stranger.
        round.Turns.Add(
            new Turn(
                Move.Tap(round.Right.Object),
                Move.Tap(round.Options.Single(option => option.Choice == stranger).Object)
            )
        );
    }
}
