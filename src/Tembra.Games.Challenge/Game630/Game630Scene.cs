/*
 * Builds a reading game in which a sentence hangs above a row of picture bubbles and a fish swims
 * under each one. Build creates the options first, then the fish and the sentence strips, because
 * the controller takes both as arrays. Sentence words the strip as well as the explanation, so
 * what is shown and what is told agree. At play time the controller picks the strip by challenge
 * number and finds a tapped fish by its scene object. The ending then gathers the whale, the last
 * round and the word cards.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Sets.WordCards;

namespace Tembra.Games.Challenge.Game630;

/// <summary>
/// Under the sea, the child reads a sentence and finds its picture. The fish under each bubble names what is in it.
/// </summary>
public sealed class Game630Scene() : ChallengeScene(630, Setting.UnderWater, new ReadTheWord(level: 3))
{
    /// <summary>
    /// Takes the place of Y in a bubble's home position, so that a fish keeps the X of its bubble.
    /// </summary>
    private const float FishLevel = -2.9f;

    /// <summary>
    /// Picked by (place + round index) % 2, so neighbours differ: round 0 starts with the tropical
    /// fish, round 1 with the other.
    /// </summary>
    private static readonly Thing[] Swimmers = [Pictures.TropicalFish, Pictures.Fish];

    /// <summary>Rises from a fish to the bubble that it tells of.</summary>
    private static readonly Sprite Breath = Drawn.Sprite(
        "little bubbles",
        s =>
        {
            // The radius grows from 5 to 9 as y goes from 14 to -18, and each disc gets a
            // half-clear fill below its solid edge.
            foreach (var (x, y, radius) in ((float, float, float)[])[(-6, 14, 5), (4, 0, 7), (-3, -18, 9)])
            {
                s.Flat(Forms.Disc(x, y, radius), Ink.White.Alpha(0.5f));
                s.Edge(Forms.Disc(x, y, radius), Ink.White, 2);
            }
        }
    );

    public override Sprite Icon => Pictures.Whale;

    protected override Line Story =>
        new("The whale is teaching the fish to read!", "¡La ballena les enseña a leer a los peces!");

    /// <summary>Fish swim below the answers, so one would look like one more answer.</summary>
    protected override bool Suits(Round round, int challenge) => !round.Offers(Pictures.Fish);

    /// <summary>
    /// Builds the explanation from the round that is passed in, through the same Sentence that
    /// later writes the strip.
    /// </summary>
    protected override Round Adapted(Round round, int challenge) =>
        round with
        {
            Question = new(
                "Read the sentence. Which picture goes with it?",
                "Lee la oración. ¿Qué dibujo va con ella?"
            ),
            Explanation = Sentence(round),
        };

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        stage.OwnSubjects();
        Fixtures.SharedRewards();
        stage.Effects.shouldWrongAnswerFade = false;
        stage.HowToPlay = new Line(
            "Tap a fish to hear what is in its bubble.",
            "Toca un pez para oír qué hay en su burbuja."
        );
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameShapes.Bubble,
                Size = new(2.4f),
                Layout = Layout.Row(-0.4f),
                Motion = Motions.Bob,
            }
        );

        // One flat list over all rounds, since the controller searches it for the tapped object
        // and not for a round.
        FishData[] fish =
        [
            .. stage.Rounds.SelectMany(round =>
                round.Options.Select((option, place) => Fish(stage, round, option, place))
            ),
        ];
        // One strip per round, in round order: challenge 1 reads entry 0.
        var sentences = stage.Each(round => stage.Strip(Sentence(round.Lesson).Shown(Language), size: 60));
        // The sign starts unseen with the first strip. The controller swaps the sprite and fades
        // it in as a challenge starts.
        var game = stage.Controller(
            new Override_Game_630ChallangeController
            {
                sentenceObject = stage.Prop(sentences[0], new Vector2(0, 2.5f)).HeldUp(stage).Unseen(),
                sentenceSprite = sentences,
                FishObjects = fish,
            }
        );
        stage.PointOutOptions(game.WiggleOption);

        var whale = stage
            .Prop(SeaArt.DivingWhale, new Vector2(5.6f, 2.4f), parent: stage.Backdrop, order: -12)
            .Animated(Motions.Bob);
        stage.Ending.Before.Scale(whale, 1.2f, 0.8).Move(whale, new Vector2(0, 1.9f), seconds: 0.8);
        // The fish make room for what was read.
        stage.Ending.Before.Move(stage.Rounds[^1].Group, new Vector2(0, 1.9f), seconds: 0.8);
        stage.Reunites(stage.WordCard, level: -3.9f, size: 2);
        stage.Every(round => round.Question.Before).Effect(Fx.Bubbles, whale).Sound(Sounds.Bubbles);
    }

    /// <summary>
    /// Needs a first right choice whose value is a Thing; the cast throws on another type.
    /// </summary>
    private static Line Sentence(Round round)
    {
        var thing = (Thing)round.Right[0].Value;
        return new($"Look at {thing.English.The}.", $"Aquí está {thing.Spanish.The}.");
    }

    /// <summary>
    /// The place of the fish is a child of the round's group, so the fish goes wherever the group
    /// is moved, as it is in the ending. The drift runs on that place, which carries both the fish
    /// and its bubbles.
    /// </summary>
    private static FishData Fish(Stage stage, StagedRound round, StagedOption option, int place)
    {
        var water = new SceneObject("Place of a fish", round.Group)
        {
            Position = option.Home with { Y = FishLevel },
        }.Animated(Motions.Drift(0.25f, 4));
        var fish = stage
            .Prop(Swimmers[(place + round.Index) % Swimmers.Length], water.Position, size: 1.5f, water)
            .Touchable();
        // The interaction hands its owner to the controller, so this must be the same object that
        // goes into FishData, or the lookup finds nothing and no voice plays.
        fish.Add(new Game_630_FishInteraction { Sound = Sounds.Drip });
        stage.Prop(Breath, water.Position + new Vector2(-0.3f, 0.85f), parent: water, order: -1);
        // The fish under the right bubble spins once that answer is given; the others get no such
        // cue.
        if (option.IsRight)
            round.Correct.Before.Play(fish, Motions.Spin);
        return new(fish, Voice.Clip(Wording.Named((Thing)option.Choice.Value), stage.Language, Speaker.Friend));
    }
}
