/*
 * Builds a fill-the-gap game in which two stars carry a word each and solved rounds put stars on a
 * rocket. The same two star objects serve all rounds, so the words are swapped by the controller
 * and the veils are reset before each round. Sides decides which word is on the left, both for the
 * options dealt and for the pictures shown. After the rounds, WriteLaunch adds an invitation to
 * tap the rocket, a launch that follows a tap or a wait, and the way on to the ending.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Challenge.Game632.Game_632_Challenge_Controller;

namespace Tembra.Games.Challenge.Game632;

/// <summary>
/// At night, the child finds the star with the word that a sentence lacks. Five such stars launch the rocket.
/// </summary>
public sealed class Game632Scene() : ChallengeScene(632, Setting.NightSky, new SightWords(level: 3))
{
    private const float StarSize = 3.5f;
    private const float WindowSize = 0.6f;
    private const float SignLevel = 2.85f;
    private const float LineLevel = 3.57f;
    /// <summary>
    /// Must match the gap in the sentences exactly, since Completed replaces this text. A sentence
    /// without it would come back unchanged.
    /// </summary>
    private const string Gap = "___";

    private static readonly Vector2 RoofRidge = new(-6.65f, 2.05f);
    private static readonly Vector2 Pad = new(0, -3.7f);
    private static readonly Vector2 Aloft = new(0, 1.1f);
    /// <summary>
    /// By round index: 0 puts the right word on the left star, 1 on the right star. It needs an
    /// entry for each round.
    /// </summary>
    private static readonly int[] RightSides = [1, 0, 0, 1, 0];

    /// <summary>A sentence for each word of the lesson, in the word's own language.</summary>
    private static readonly Dictionary<string, string> Sentences = new()
    {
        ["she"] = "Can ___ see the moon?",
        ["said"] = "The owl ___ hello.",
        ["was"] = "The night ___ dark.",
        ["are"] = "The stars ___ out.",
        ["have"] = "We ___ a rocket.",
        ["his"] = "The owl flaps ___ wings.",
        ["they"] = "Up ___ go!",
        ["with"] = "Fly ___ me!",
        ["for"] = "This star is ___ you.",
        ["come"] = "You can ___ too.",
        ["que"] = "Creo ___ es de noche.",
        ["por"] = "Vuelo ___ el cielo.",
        ["para"] = "La estrella es ___ ti.",
        ["está"] = "La luna ___ arriba.",
        ["tengo"] = "Yo ___ un cohete.",
        ["gusta"] = "Me ___ la luna.",
        ["ella"] = "Yo vuelo con ___.",
        ["son"] = "Las estrellas ___ bonitas.",
        ["muy"] = "La luna es ___ grande.",
    };

    /// <summary>Its pivot is on the ground.</summary>
    private static readonly Sprite Rocket = Drawn.Sprite(
        "star rocket",
        s =>
        {
            s.Rocket(0, 0, 126, 390, Paints.Cherry);
            s.Flat(Box(-33, -298, 66, 254, 30), Paints.Cobalt.Dark(0.4f));
        }
    );

    public override Sprite Icon => Pictures.Rocket;

    protected override Line Story =>
        new("My rocket needs starlight to fly!", "¡Mi cohete funciona con luz de estrellas!");

    protected override Round Adapted(Round round, int challenge)
    {
        // The spoken sentence is the completed one, so the child hears the missing word while the
        // sign still shows the gap. It comes before the question and again after the explanation.
        var sentence = Line.Both(Completed(round));
        return round with { Question = sentence + round.Question, Explanation = round.Explanation + sentence };
    }

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        // Made touchable here because WriteLaunch requires its collider and switches it off until
        // the rounds are over.
        var rocket = stage.Prop(Rocket.OnItsFeet(), Pad, parent: stage.Backdrop, order: -3).Touchable();
        rocket.Add(
            new GroundShadow
            {
                Thing = rocket,
                Order = -4,
                OnlyOn = Setting.Place,
            }
        );
        // The sentences tell of it.
        _ = stage.Prop(Pictures.Owl.Sprite.OnItsFeet(), RoofRidge, size: 1.1f, stage.Backdrop, order: -3);
        stage.Line(LineLevel);
        // The order matters: index 0 is the left star, for Sides, for the word parts and for the
        // controller.
        SceneObject[] sides = [Star(stage, x: -3.4f), Star(stage, x: 3.4f)];
        stage.DealsOnto(sides, _ => sides[0].Picture().Sprite!, Sides);
        var sentences = stage.Each(round => stage.Strip(Sentences[(string)round.Right.Choice.Value], size: 56));
        // The windows are children of the rocket, so they fly and shrink with it. They climb by
        // 0.62 a round from the pad at -3.7: round 0 is at -2.72 and round 4 at -0.24. They begin
        // as empty stars, and SetStarsOnRocket swaps in the gold ones.
        var game = stage.Controller(
            new Game_632_Challenge_Controller
            {
                starsOnRocket = stage.Each(round =>
                    stage
                        .Prop(
                            Controls.EmptyStar,
                            Pad + Vector2.UnitY * (0.98f + 0.62f * round.Index),
                            WindowSize,
                            rocket
                        )
                        .Picture()
                ),
                stars = stage.Each(_ => Controls.GoldStar.Fitted(WindowSize, WindowSize)),
                starTexts = stage.Each(round => new StarText([
                    .. Sides(round).Select(word => Mounting.Resized(word.Picture, 0.58f)),
                ])),
                leftStarText = sides[0].Part(Word),
                rightStarText = sides[1].Part(Word),
                upperSentences = sentences,
                upperSentenceGO = stage.Prop(sentences[0], new Vector2(0, SignLevel)).Pegged().Unseen(),
                sparkle = Fx.Sparkle.Create(),
            }
        );
        // Kept in a variable because the launch also has to reset it.
        var keyboard = new Game_632_KeyboardAccessibilityManager();
        stage.Keyboard = keyboard;
        stage.PointOutOptions(game.WiggleOption);
        foreach (var round in stage.Rounds)
        {
            // A right answer or a lost round fades a veil to 0. Without this reset the stars,
            // which are used again, would begin the next round with that veil still gone.
            round.Prepare(() => Array.ForEach(sides, star => star.Unseen().Part(Veil).Picture().Alpha = 1));
            // Declared inside the loop, so that each round's signal keeps its own finished strip.
            // The size matches that of the strip with the gap, which it replaces.
            var whole = stage.Strip(Completed(round.Lesson), size: 56);
            round.Solved.Before.Signal(() => game.upperSentenceGO.Picture().Sprite = whole, "fill the gap");
            round.AlsoPulledTo.Add(rocket);
        }
        // SetStarsOnRocket reads the current challenge number, so the signal belongs to the solved
        // round itself, before the next one starts.
        stage.Every(round => round.Solved.After).Signal(game.SetStarsOnRocket).Sound(Sounds.Star).Wait(0.5);
        WriteLaunch(stage, rocket, game.upperSentenceGO, keyboard);
        stage.Reunites(
            Mounting
                .All(stage.Each(round => round.Lesson.Right[0].Picture), _ => Holders.Star)
                .Select(look => look.Whole),
            level: -3.6f,
            step: 2,
            size: 1.9f
        );
    }

    /// <summary>
    /// Example: "she" turns "Can ___ see the moon?" into "Can she see the moon?". A right word that
    /// is not a key of Sentences throws, so a new lesson word needs a sentence too.
    /// </summary>
    private static string Completed(Round round) =>
        Sentences[(string)round.Right[0].Value].Replace(Gap, (string)round.Right[0].Value, StringComparison.Ordinal);

    /// <summary>
    /// Returns the left choice, then the right one. With RightSides at 1 for round 0, the wrong
    /// word is on the left and the right word on the right.
    /// </summary>
    private static Choice[] Sides(StagedRound round) =>
        RightSides[round.Index] == 0
            ? [round.Lesson.Right[0], round.Lesson.Wrong[0]]
            : [round.Lesson.Wrong[0], round.Lesson.Right[0]];

    /// <summary>A golden star under a pale one, and its word on top.</summary>
    private static SceneObject Star(Stage stage, float x)
    {
        // The bob moves this outer object, while the controller's shake acts on the star inside
        // it.
        var sky = new SceneObject("Place of a star", stage.Play) { Position = new(x, -0.3f) }.Animated(Motions.Bob);
        var star = stage.Prop(Holders.Star, sky.Position, StarSize, sky).Unseen();
        // Order 1 puts the veil over the golden star, and the word at order 2 stays on top of
        // both. The names are the ones by which the controller finds these parts.
        var veil = stage.Prop(Spacecraft.PaleStar, sky.Position, StarSize, star, order: 1).Named(Veil);
        var word = stage.Prop(Choices.Gap, sky.Position - Vector2.UnitY * 0.15f, parent: star, order: 2).Named(Word);
        // Ties both parts to the star's own picture, so that they appear and vanish with it.
        foreach (var part in (SceneObject[])[veil, word])
            part.Add(new FadesWith { Leader = star.Picture() });
        star.AsOption(new Game_632_InteractionManager());
        return star.Hidden();
    }

    private static void WriteLaunch(
        Stage stage,
        SceneObject rocket,
        SceneObject sentence,
        Game_632_KeyboardAccessibilityManager keyboard
    )
    {
        var (launch, hull) = (stage.Script.Section("launch"), rocket.Require<Collider>());
        // Closed during the rounds, so that a tap cannot start the launch early. The encore opens
        // it.
        hull.Enabled = false;
        rocket.Add(new Game_632_Rocket_Interaction { rocketJumpTime = launch.Start });
        var flame = stage.Prop(Pictures.Fire, Pad - Vector2.UnitY * 0.3f, size: 1.4f, rocket, order: -4).Hidden();
        flame.Rotation = 180;

        var encore = stage.InvitesAfterwards(new("Tap the rocket to launch it.", "Toca el cohete para que despegue."));
        encore.Before.OpensToTaps(rocket);
        // With no tap within the patience time, the script goes to the launch by itself, so both
        // ways lead to the same section.
        encore.After.Wait(Farewells.Patience).GoTo(launch);
        // Taps are closed first, since another tap would jump back to the start of the launch in
        // mid-flight. The final wait of 2.2 seconds outlasts the move and the scaling, which take
        // 2 seconds each.
        launch
            .Before.OpensToTaps(rocket, isOpen: false)
            .Signal(keyboard.ResetAccessibility)
            // It hangs where the rocket flies.
            .Fade(sentence, 0)
            .Show(flame)
            .Sound(Sounds.Rocket)
            .Move(rocket, Aloft, seconds: 2)
            .Scale(rocket, 0.55f, 2)
            .Wait(2.2);
        launch.Then(stage.Ending);
        // This turn counts while the collider is on, which is from the encore's opening until the
        // launch closes it.
        stage.Key.Ending.Add(new Turn(Move.Tap(rocket)) { When = () => hull.Enabled });
    }
}
