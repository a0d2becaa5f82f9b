/*
 * Builds a single round in which each of five cards on a shelf plays a rhyme with two puppets in
 * the theatre. Offer writes one timeline section per card and stores its start in the option,
 * where Game11_OverrideScript finds it when the card is tapped or when an idle child is played the
 * next rhyme. Each section ends by calling CheckRhymeAnimation, which decides whether to prompt,
 * to offer the green button or to finish. Verses, Partners, the card places and the tick marks
 * share one index, so they must keep the same order and length.
 */
namespace Tembra.Games.Challenge.Game011;

/// <summary>In the tree house, the child chooses among five rhymes, and each is acted out on a little stage.</summary>
public sealed class Game011Scene() : ChallengeScene(11, Setting.TreeHouse, new Rhymes(level: 1))
{
    private const float ShelfLevel = -3.3f;

    private static readonly Vector2 Theatre = new(0, 1.82f);

    /// <summary>
    /// Five entries, to match the five flags in intractedObjTracker. The Spanish verse may rhyme
    /// with another word than the English one, which is why the second puppet comes from Partners
    /// and not from here.
    /// </summary>
    private static (Thing Hero, Line Verse, Line Pair)[] Verses =>
        [
            (
                Pictures.Cat,
                new("A sleepy little cat took a nap inside my hat.", "Con mucho sueño, mi gato se metió en mi zapato."),
                new("Cat and hat rhyme!", "¡Gato y zapato riman!")
            ),
            (
                Pictures.Frog,
                new(
                    "A green and jumpy frog did a dance upon a log.",
                    "Salta y salta una rana y se asoma a mi ventana."
                ),
                new("Frog and log rhyme!", "¡Rana y ventana riman!")
            ),
            (
                Pictures.Mouse,
                new("A teeny tiny mouse tiptoed all around my house.", "Un pequeño ratón se subió a mi camión."),
                new("Mouse and house rhyme!", "¡Ratón y camión riman!")
            ),
            (
                Pictures.Bee,
                new("A busy, buzzy bee went to play up in a tree.", "Una dulce abeja le hace cosquillas a la oveja."),
                new("Bee and tree rhyme!", "¡Abeja y oveja riman!")
            ),
            (
                Pictures.Snail,
                new(
                    "A slow and steady snail went to visit with a whale.",
                    "Despacito, el caracol saca sus cuernos al sol."
                ),
                new("Snail and whale rhyme!", "¡Caracol y sol riman!")
            ),
        ];

    public override Sprite Icon => Pictures.Cat;

    protected override Line Story => new("Welcome to my rhyme show!", "¡Te doy la bienvenida a mi teatro de rimas!");

    /// <summary>
    /// All the rhymes belong to one round, so Build and Offer work with Rounds[0] only.
    /// </summary>
    protected override int RoundCount => 1;

    /// <summary>
    /// Matched to Verses by index: the cat at 0 goes with the hat in English, but with the shoe in
    /// Spanish, because there gato rhymes with zapato.
    /// </summary>
    private Thing[] Partners =>
        Language == Language.Spanish
            ? [Pictures.Shoe, Pictures.Window, Pictures.Truck, Pictures.Sheep, Pictures.Sun]
            : [Pictures.Hat, Pictures.Log, Pictures.House, Pictures.Tree, Pictures.Whale];

    protected override void Build(Stage stage)
    {
        var (round, shelf) = (stage.Rounds[0], Layout.Shelf(ShelfLevel));
        // The shelf gives the points where things stand; the cards are placed by their middles,
        // hence the 0.82 added upward.
        var places = Array.ConvertAll(shelf.Places(Verses.Length, 0), feet => feet + Vector2.UnitY * 0.82f);
        // CheckRhymeAnimation jumps to this section once three rhymes have been played. It tells
        // the child that she may stop, and then runs into PromptFinished like a normal prompt.
        var third = round.Section("prompt after the third rhyme", flow => flow.PromptFinished);
        stage.OwnSubjects();
        stage.EndsWith(Kept.LastRound);
        stage.Prop(shelf.Furniture!(stage.Scene.Setting), new Vector2(0, ShelfLevel), order: -8);
        stage.Prop(PuppetTheatre.Picture, Theatre, order: -9);
        // The button's action looks the controller up through stage.Game when it is pressed,
        // because the game variable has no value yet while this initializer runs.
        var game = stage.Controller(
            new Game11_OverrideScript
            {
                tickMark = Array.ConvertAll(
                    places,
                    place => stage.Prop(Controls.Tick, place + new Vector2(0.55f, 0.8f), order: 20).Hidden()
                ),
                pulsatingBtn = stage
                    .DoneButton(() => ((Game11_OverrideScript)stage.Game).PulsatingButtonAction())
                    .Owner,
                oppThreePromptTime = third.Start,
            }
        );
        stage.Key.ScoreWithMistakes = 100;
        round
            .Question.Speech.Clear()
            .Say(new Line("Tap a picture to hear its rhyme.", "Toca un dibujo para oír su rima."));
        var next = new Line("Which rhyme should we hear now?", "¿Qué rima escuchamos ahora?");
        round.Prompt.Speech.Clear().Say(next);
        var another = new Line("Choose another rhyme.", "Elige otra rima.") + Patter.PressGreen;
        third.Speech.Say(another);
        // The button is active after three or four of the five rhymes, so a waiting child hears
        // about stopping only while there is a button to press.
        round.PromptsInstead(another, when: () => game.pulsatingBtn.Active);
        round.PromptsInstead(next, when: () => game.correctAnsGivenForCurrentChallenge > 0);
        round
            .Correct.Speech.Clear()
            .Say(new Line("You heard every rhyme!", "¡Escuchaste todas las rimas!"))
            .Signal(game.SetDataForAnswerCheck);
        foreach (var (index, place) in places.Index())
        {
            Offer(stage, game, index, place);
            // The partners bow side by side in one row: index 0 stands at x = -2 and index 4 at x
            // = 2. They stay hidden until the round is complete or the show ends.
            var bowing = stage.Standing(Partners[index], Theatre + new Vector2(index - 2, -1.4f), size: 1.05f).Hidden();
            round.Correct.Before.Show(bowing).Play(bowing, Motions.Hop);
            // A child may also end the show before she has chosen every rhyme.
            stage.Ending.Before.Show(bowing);
        }
    }

    private void Offer(Stage stage, Game11_OverrideScript game, int index, Vector2 place)
    {
        var (round, (hero, verse, pair)) = (stage.Rounds[0], Verses[index]);
        // The card shows only the hero; its partner first appears on stage when the rhyme is
        // played.
        var card = stage.Prop(Cards.Picture(hero, Hue.At(index)), place, size: 1.6f).AsOption();
        var (star, partner) = (Puppet(hero, -1.2f), Puppet(Partners[index], 1.2f));
        // The section is complete in itself: it brings in both puppets, speaks the verse and the
        // rhyming pair, and clears the stage again, so the rhymes can be played in any order and
        // more than once.
        var rhyme = round.Section($"rhyme of the {hero}");
        rhyme.Before.Show(star).Show(partner).Play(star, Motions.PopIn).Play(partner, Motions.PopIn).Wait(0.6);
        rhyme
            .Speech.Play(star, Motions.Hop)
            .Say(verse)
            .Play(star, Motions.Pulse)
            .Play(partner, Motions.Pulse)
            .Say(pair);
        // When all five rhymes have been tapped, CheckRhymeAnimation makes no jump and the
        // timeline runs on into round.Correct. In the other cases it prompts, jumps or finishes
        // the challenge itself.
        rhyme.After.Hide(star).Hide(partner);
        (rhyme.End, rhyme.RunsOnInto) = (game.CheckRhymeAnimation, round.Correct);
        // Every card is a right answer, so a tap goes to ScoreCorrectTap. PlayRhyme later jumps to
        // the start time stored here.
        round.Offer(card, Choices.Of(hero), isRight: true).Data.interactionTimeOnTimeline = rhyme.Start;
        // A tap counts as a possible move only while the timeline is paused, so not in the middle
        // of another rhyme.
        round.Turns.Add(
            new Turn(Move.Tap(card))
            {
                When = () => StaticGameValues.CanClickGameOptions && game.timeLineControllerInstance.isTimelinePaused,
            }
        );

        SceneObject Puppet(Thing thing, float x) =>
            stage.Standing(thing, Theatre + new Vector2(x, -1.4f), size: 2).Hidden();
    }
}
