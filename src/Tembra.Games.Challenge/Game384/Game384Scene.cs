/*
 * Sets up a game in which a flower is cut with one tap, picked with a second and dragged into the
 * vase whose dots match its bush's number. Suits and Adapted first fit the lesson's rounds to the
 * Numbers table. Build then makes one held flower for all rounds, and Dress adds each round's
 * vases, bushes and moves around it, returning the right bush's flowers for the controller. The
 * controller's tapCount decides which prompt is heard, so the spoken hints follow how far the
 * child has come.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Challenge.Game384.Game_384_ChallengeController;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Challenge.Game384;

/// <summary>
/// In the glade, the child cuts a flower from the bush with a number, picks it, and puts it into the vase with as many
/// dots.
/// </summary>
public sealed class Game384Scene() : ChallengeScene(384, Setting.MushroomGlade, new NumeralNames(level: 2))
{
    /// <summary>
    /// Also the number of choices in a row of Numbers and of kinds in Flowers. Places wrap round by
    /// this count, so the three must agree.
    /// </summary>
    private const int Bushes = 3;
    /// <summary>
    /// Shared by the flowers on the bush, in the hand and in the vase, so that a flower keeps its
    /// size on the way.
    /// </summary>
    private const float FlowerSize = 1.5f;

    /// <summary>How much is seen of the other numbers once the right one is found.</summary>
    private const float Pale = 0.3f;
    private static readonly Vector2 Stump = new(-4.35f, -3.7f);
    /// <summary>
    /// Offsets from a bush's middle, one flower for each. The moves in Dress tap only the first.
    /// </summary>
    private static readonly Vector2[] OnBush = [new(0, 1.83f)];
    private static readonly Thing[] Flowers = [Pictures.Tulip, Pictures.Sunflower, Pictures.Rose];
    private static readonly Line CutOne = new("Tap its flower to cut it.", "Toca su flor para cortarla.");
    private static readonly Line PickIt = new(
        "Tap the flower again to pick it up.",
        "Toca otra vez la flor cortada para recogerla."
    );

    /// <summary>By round, the right one first. A die must be able to show them all.</summary>
    private static readonly int[][] Numbers =
    [
        [2, 1, 5],
        [4, 3, 7],
        [5, 2, 6],
        [7, 4, 8],
        [9, 6, 8],
    ];

    private static readonly Sprite Bush = Drawn.Sprite("flower bush", s => s.RoundBush(0, 112, 216, 230, 0x8FCE70));

    /// <summary>Seen from above, so that it is open.</summary>
    private static readonly Sprite Mouth = Drawn.Sprite(
        "mouth of a vase",
        s =>
        {
            s.Bold(Oval(0, 0, 58, 15), new Ink(Palette.Teal).Light(0.3f), 3);
            s.Flat(Oval(0, 0, 46, 9), Ink.Dusk);
        }
    );

    public override Sprite Icon => Pictures.Rose;

    protected override Line Story =>
        new("Let's cut flowers for our vases!", "¡Vamos a cortar flores para los floreros!");

    /// <summary>
    /// Challenges count from 1 and rows from 0: challenge 3 takes the round whose right number is
    /// 5.
    /// </summary>
    protected override bool Suits(Round round, int challenge) => (int)round.Right[0].Value == Numbers[challenge - 1][0];

    /// <summary>
    /// Replaces the wrong choices with the rest of the row, so challenge 3 offers 2 and 6 beside
    /// its 5.
    /// </summary>
    protected override Round Adapted(Round round, int challenge) =>
        round with
        {
            Wrong = [.. Numbers[challenge - 1].Skip(1).Select(Choices.Numeral)],
            Explanation = MatchTheNumeral.BothShow(Numbers[challenge - 1][0]),
        };

    protected override void Build(Stage stage)
    {
        stage.NeedsOneAnswer();
        stage.NeverFadesOptions();
        stage.Rules.gameType = GameCategory.DragDrop;
        stage.HowToPlay = CutOne;
        stage.Reunites(
            round => Bouquets.InVase(FlowerOf(round), (int)round.Lesson.Right[0].Value),
            level: -3.9f,
            step: 2.1f,
            size: 3.4f
        );
        stage.Reunites(stage.NumbersFound(hue => Cards.Blank(hue)), level: -4.7f, step: 2.1f, size: 0.75f);
        // Just above the stump, at (-4.35, -2.35), where the basket stands as well.
        var spot = new SceneObject("Holding spot", stage.Play) { Position = Stump + Vector2.UnitY * 1.35f };
        // One draggable flower serves all rounds. The tulip is only its first picture, and having
        // a picture at all is what Dress takes as a sign that a flower has been picked.
        var held = stage
            .Prop(Flowers[0], spot.Position, FlowerSize, spot)
            .AsOption(
                new Game_384_InteractionManager { objIntType = Game_384_InteractionManager.InteractionType.FlowerDrag }
            )
            .Animated(Motions.Sway);

        // Dress runs for each round while this object is being filled in, so the held flower must
        // exist before it, and the loop below can rely on the moves that Dress has added.
        var game = stage.Controller(
            new Game_384_ChallengeController
            {
                flowerData = stage.Each(round => Dress(stage, round, held)),
                flowerRotateAngle = -35,
                dummmyFlower = held,
                basket = stage.Standing(stage.Furniture.DeepBasket, Stump, size: 1.5f, order: -5).Hidden(),
                twinkle = Fx.Twinkle.CreateHidden(held).Owner,
                flowerCutSound = Sounds.Snap,
                flowerMoveSound = Sounds.Whoosh,
            }
        );

        foreach (var round in stage.Rounds)
        {
            // The flower is still on its way into the vase.
            round.Correct.Before.Wait(0.1);
            // Two detours from the usual prompt: one for a flower that is cut but still on its
            // bush, one for a flower already in hand.
            var (cut, picked) = (
                round.Section("prompt to pick", flow => flow.PromptFinished),
                round.Section("prompt for the vase", flow => flow.PromptFinished)
            );
            var otherFlower = round.Section("wrong flower", flow => flow.IncorrectAnswerFinished);
            Steps.Together([cut.Speech, otherFlower.Speech]).Say(PickIt);
            // The same hint about the vase follows the question and serves as the reminder once
            // the flower is picked.
            Steps.Together([round.Question.After, picked.Speech]).Say(ToTheVase(round));
            // With neither condition met, the prompt runs on to its own end, which asks for the
            // first cut.
            round
                .Prompt.Before.GoTo(cut, when: () => game.tapCount == Cut)
                .GoTo(picked, when: () => game.tapCount == Picked);
            round.Prompt.After.Say(CutOne);
            round.FailedPrompt.Before.GoTo(otherFlower, when: () => game.tapCount == Picked);
            round.FailedPrompt.Speech.Clear().Say(Patter.TryAgain + round.Lesson.Question);
            // On a skip the flower fades first and then the right vase is filled, so the round
            // still ends with its answer in view.
            round.Skip.Before.Signal(game.OnWrongAnsOrSkipFadeFlower).Signal(game.FillRightVase);
            round.ShowsOwnAnswer = true;
            // The last move is the drag that Dress added. It makes sense only while a flower is
            // held and the game awaits an answer, so it gets that condition here, where the
            // controller is known.
            round.Turns[^1] = round.Turns[^1] with
            {
                When = () => game.HoldsFlower && game is IGameCourse { AwaitsAnswer: true },
            };
        }
    }

    /// <summary>
    /// The kind on the right bush. Bunch picks kinds by the same sum, and the two must stay alike
    /// or the vase would show another flower than the one cut. At place 1 in the round with index
    /// 2, (1 + 2) % 3 gives 0, a tulip.
    /// </summary>
    private static Thing FlowerOf(StagedRound round) =>
        Flowers[(round.Mixed(Bushes).IndexOf(round.Lesson.Right[0]) + round.Index) % Bushes];

    /// <summary>
    /// Places 0, 1 and 2 lie at -2.6, 0.25 and 3.1. Bushes and vases share these columns.
    /// </summary>
    private static float Across(int place) => 0.25f + 2.85f * (place - 1);

    private static Line ToTheVase(StagedRound round)
    {
        var number = (int)round.Lesson.Right[0].Value;
        return Says(
            $"Its vase has {English(number)} dots. Drag it there.",
            $"Su florero tiene {Spanish(number)} puntos. Arrástrala hasta ahí."
        );
    }

    private static FlowerData Dress(Stage stage, StagedRound round, SceneObject held)
    {
        var (numbers, right) = (round.Mixed(Bushes), round.Lesson.Right[0]);
        var own = numbers.IndexOf(right);
        var bloom = FlowerOf(round);
        // Each vase is shifted by one or two columns, so it does not stand under the bush with its
        // own number: place 0 goes to 1 in even rounds and to 2 in odd ones. The list itself stays
        // in the order of the numbers, so the index of the right number finds both its vase and
        // its bush.
        var vases = numbers
            .Select(
                (number, place) => Vase(stage, round, (int)number.Value, (place + round.Number % 2 + 1) % Bushes, bloom)
            )
            .ToList();
        foreach (var empty in vases.Where(vase => vase != vases[own]))
            round.Solved.Before.Fade(empty, 0);
        var wrongVase = round.Section("wrong vase", flow => flow.IncorrectAnswerFinished);
        wrongVase.Speech.Say(Patter.TryAgain + ToTheVase(round));
        // The held flower always counts as right; only the vase it is dropped on can be wrong.
        round.Offer(held, right, isRight: true).DropsOn(vases, vases[own], placed: null, wrongVase);
        round.Correct.After.Effect(Fx.FlowerBurst, vases[own].Position + Vector2.UnitY).Wait(0.6);

        var bunches = numbers.Select((number, place) => Bunch(stage, round, number, place)).ToList();
        // The wrong tap goes to the next bush, wrapping from the last to the first.
        var (flower, other) = (Move.Tap(bunches[own][0]), Move.Tap(bunches[(own + 1) % Bushes][0]));
        // Who pulls it off its bush needs neither tap.
        bool IsPicked() => held.Picture().Sprite is not null;
        // Cut, pick and drag, in this order. The wrong bush is offered at the cut when the round's
        // index divides by 3, at the pick when the remainder is 2, and not at all when it is 1. A
        // flower turned from upright counts as cut.
        round.Turns.AddRange(
            new Turn(flower, round.Index % 3 == 0 ? other : null)
            {
                IsMade = () => IsPicked() || bunches[own][0].Rotation != 0,
            },
            new Turn(flower, round.Index % 3 == 2 ? other : null) { IsMade = IsPicked },
            new Turn(Move.Drag(held, vases[own]), Move.Drag(held, vases[(own + 1) % Bushes]))
        );
        return new FlowerData(bunches[own]);
    }

    private static SceneObject[] Bunch(Stage stage, StagedRound round, Choice number, int place)
    {
        // The flowers (-8) grow from behind the bush (-7), and the sign (-6) hangs in front of it.
        var bush = stage.Prop(Bush, new Vector2(Across(place), 0.45f), parent: round.Group, order: -7);
        var sign = stage.Prop(
            Cards.Blank(Hue.Brown, 130, 110).With(number.Picture),
            bush.Position - Vector2.UnitY * 0.5f,
            1.4f,
            round.Group,
            order: -6
        );
        if (number != round.Lesson.Right[0])
            round.Solved.Before.Fade(sign, Pale);
        return Array.ConvertAll(
            OnBush,
            offset =>
            {
                var spot = new SceneObject("Place", bush) { LocalPosition = offset };
                var flower = stage.Prop(
                    Flowers[(place + round.Index) % Bushes],
                    spot.Position,
                    FlowerSize,
                    spot,
                    order: -8
                );
                flower.Add(new CircleCollider { Radius = FlowerSize / 2 });
                flower.AsOption(new Game_384_InteractionManager()).Tag = FocusTags.GameOptionsOS;
                // Lists the flower among the round's options and asks for it to stay visible.
                round.Data.optionInfoHolder.Add(
                    new() { interactionObject = flower, interactionOptionData = { shouldStayVisible = true } }
                );
                return flower;
            }
        );
    }

    /// <summary>With its dots, the puff of a wrong drop, and the flower that it may get.</summary>
    private static SceneObject Vase(Stage stage, StagedRound round, int dots, int place, Thing flower)
    {
        var vase = stage.DropZone(new Vector2(Across(place), -3.05f), Kitchen.Vase, size: 1.9f, round.Group);
        stage.Prop(Props.Shadow(), vase.Position - Vector2.UnitY * 0.85f, parent: vase, order: -7);
        stage.Prop(Groups.Dice(dots), vase.Position - Vector2.UnitY * 0.22f, size: 1.15f, vase);
        // The mouth (1) lies under the flower (2), which lies under the puff (3), so the flower
        // seems to stand in the opening and the cloud covers both.
        stage.Prop(Mouth, vase.Position + Vector2.UnitY * 0.8f, parent: vase, order: 1);
        // The puff grows throughout its 0.7 seconds, stays solid until 0.3 and is gone by 0.6,
        // before it reaches full size. It and the flower below are named by the controller's
        // constants, so keep those names.
        stage
            .Prop(Holders.Cloud, vase.Position + Vector2.UnitY * 0.8f, size: 2, vase, order: 3)
            .Animated(
                null,
                new AnimationClip(Game_384_ChallengeController.Poof, 0.7f)
                    .Scale("", (0, 0.3f), (0.7f, 1.2f))
                    .Fade("", (0, 1), (0.3f, 1), (0.6f, 0))
            )
            .Named(Game_384_ChallengeController.Puff)
            .Hidden();
        stage
            .Prop(flower, vase.Position + Vector2.UnitY * 1.42f, FlowerSize, vase, order: 2)
            .Named(Game_384_ChallengeController.Flower)
            .Hidden();
        return vase;
    }
}
