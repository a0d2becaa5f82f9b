/*
 * Sets up a first-sound game in which three sleeping animals each dream one of the answers, under
 * a board with two pictures to compare. Build makes the pictures and sleepers, hands the
 * controller flat lists of sprites by challenge, and lays the options over the sleepers. Before
 * each question the script signals the controller to swap the board's pictures and the middle
 * animal. Options and sleepers both run from left to right, and the taps and hops rely on that
 * shared order.
 */
using Tembra.Games.Sets.Dreams;

namespace Tembra.Games.Challenge.Game550;

/// <summary>On the hills, three animals dream of a thing each, and one of the things starts like two others.</summary>
public sealed class Game550Scene() : ChallengeScene(550, Setting.Hills, new SameFirstSound(level: 2))
{
    private const float DreamerSize = 2.6f;
    private static readonly Vector2 Sign = new(0, 2.65f);

    /// <summary>Who sleeps in the middle, by challenge.</summary>
    private static readonly Thing[] Dreamers =
    [
        Pictures.Sheep,
        Pictures.Llama,
        Pictures.Sheep,
        Pictures.Llama,
        Pictures.Sheep,
    ];

    /// <summary>Who sleeps on the left and on the right.</summary>
    private static readonly Thing[] Neighbours = [Pictures.Goat, Pictures.Cow];

    protected override Line Story => new("What are the animals dreaming of?", "¿Con qué sueñan los animales?");

    /// <summary>A dreamer would look like one more answer.</summary>
    protected override bool Suits(Round round, int challenge) => !Dreamers.Concat(Neighbours).Any(round.Offers);

    protected override void Build(Stage stage)
    {
        var sides = stage.SharedSubjects(new() { IsBare = true, Area = Bounds.Around(Sign, new(4.4f, 1.4f)) });
        stage
            .Ending.Before.Fade(stage.Line(Sign.Y + 1.07f), 0)
            .Fade(stage.Prop(stage.Furniture.Board(430, 172), Sign, order: -12).Pegged(), 0);
        // Feet are at -3.8 for all three, which keeps them on one line whatever the animal.
        SceneObject Sleeper(Thing animal, float x) =>
            stage.Standing(animal.Asleep(), new Vector2(x, -3.8f), DreamerSize).Animated(Motions.Breathe);
        // Starts unseen and is faded in by the controller's changeMiddleSprite at the first
        // challenge.
        var dreamer = Sleeper(Dreamers[0], 0).Unseen();
        // Left, middle, right, like the places in the layout below. Another order would make the
        // wrong animal answer a tap.
        SceneObject[] sleepers = [Sleeper(Neighbours[0], -3.4f), dreamer, Sleeper(Neighbours[1], 3.4f)];
        // Opportunity_Sprites is flattened round by round, left before right, because the
        // controller reads it in pairs. MiddleSprites share one pivot and one size, so a swap
        // leaves the animal standing where it was.
        var game = stage.Controller(
            new Override_Game_550_ChallengeController
            {
                MiddleSprites =
                [
                    .. Dreamers.Select(animal =>
                        animal.Asleep().WithPivot(0.5f, 0.03f).Fitted(DreamerSize, DreamerSize)
                    ),
                ],
                Opportunity_Sprites =
                [
                    .. stage.Rounds.SelectMany(round => sides.Select(side => side.ByRound[round.Index])),
                ],
                MiddleSpriteRenderer = dreamer.Picture(),
                LeftSpriteRenderer = sides[0].Renderer,
                RightSpriteRenderer = sides[1].Renderer,
            }
        );
        stage.WillShow(game.MiddleSprites);
        stage.Options(
            new()
            {
                On = DreamPuffs.Cloud,
                Size = new(2.9f),
                Layout = Layout.At(new(-3.7f, 0.4f), new(0, 0.4f), new(3.7f, 0.4f)),
                Motion = Motions.Bob,
            }
        );
        stage.DreamsOn(step: 2.2f, sleepers: [-4.2f, -0.4f, 2.4f]);
        stage.AddPuffs(0, large: new(0, -1.1f), small: new(0.1f, -1.5f));
        stage.AddPuffs(1, large: new(0, -1.1f), small: new(0.1f, -1.5f));
        // The right dream hangs at 3.7 over a sleeper at 3.4, so its puffs lean left, by 0.5 and
        // then 0.9.
        stage.AddPuffs(2, large: new(-0.5f, -1.2f), small: new(-0.9f, -1.75f));
        // The pictures change under the cover of the puff of smoke, which is placed one unit above
        // the middle sleeper's position.
        stage
            .Every(round => round.Question.Before)
            .Signal(game.changeQuestionSprites)
            .Signal(game.changeMiddleSprite)
            .Effect(Fx.Poof, dreamer.Position + Vector2.UnitY);
        foreach (var round in stage.Rounds)
        {
            // Pairs by position, so a tap on a sleeper counts as a tap on the dream above it.
            foreach (var (dream, sleeper) in round.Options.Zip(sleepers))
                round.AlsoTappedOn(dream, sleeper);
            // The right dream's index among the options is also that of its dreamer, who hops.
            round.Correct.Before.Play(sleepers[round.Options.IndexOf(round.Right)], Motions.Hop);
            round.Solved.Speech.PicksOut(
                [.. sides.Select(side => side.Renderer.Owner), round.Right.Object],
                round.Lesson.Explanation
            );
        }
    }
}
