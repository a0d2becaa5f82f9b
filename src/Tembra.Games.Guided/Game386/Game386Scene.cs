/*
 * Builds the ice cream stall, where tubs are dragged onto silhouettes of their own size. Places,
 * tubs and the controller's list share the order of Tubs, so one index always means the same tub.
 * Asked picks an index for each round, and tubs placed in earlier rounds are no longer offered.
 * Index 3 is never asked for: it serves as the wrong choice and is finally moved by the
 * controller.
 */
using Tembra.Games.Kit.Pieces;
using static Tembra.Games.Guided.Game386.GP_Game_386ChallengeController;

namespace Tembra.Games.Guided.Game386;

/// <summary>
/// On the ice, the child lines up four tubs of ice cream on a stall, from the biggest to the smallest.
/// </summary>
public sealed class Game386Scene() : GuidedScene(386, Setting.Ice, new BigAndSmall(level: 2, TubOfIceCream))
{
    private const float Ground = -1.4f;
    private const float Front = -3.75f;

    private static readonly Thing TubOfIceCream = new(Topic.Food, "tub", "el helado", Kitchen.IceCreamTub(Hue.Pink));
    private static readonly Line ToItsPlace = new(
        "Drag it to the shadow that is the same size.",
        "Arrástralo a la sombra del mismo tamaño."
    );

    /// <summary>In the controller's order: each one's size, where it waits, and where it belongs.</summary>
    private static readonly (float Size, float Home, float Place, Hue Hue)[] Tubs =
    [
        (1, 3.5f, 3.2f, Hue.Yellow),
        (2.5f, -3.5f, -2.6f, Hue.Pink),
        (1.95f, 1.3f, -0.25f, Hue.Green),
        (1.45f, -1, 1.65f, Hue.Purple),
    ];

    /// <summary>By round: the tub that is asked for.</summary>
    private static readonly int[] Asked = [1, 0, 2];

    protected override Line Story =>
        new("The ice cream stand is about to open!", "¡El puesto de helados está por abrir!");
    /// <summary>
    /// The controller's last challenge sets the number of rounds, so Asked needs as many entries.
    /// </summary>
    protected override int RoundCount => LastChallenge;

    /// <summary>
    /// By the last round only two tubs are left, so its lesson is made to compare just those.
    /// </summary>
    protected override Round Adapted(Round round, int challenge) =>
        challenge == LastChallenge ? BigAndSmall.OfLastTwo(round, TubOfIceCream) : round;

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.LastRound);
        stage.OwnSubjects();
        stage.Reunites([Pictures.Seal, Pictures.Penguin, Pictures.Fox], Front, step: 2.8f, size: 2);
        stage.Rules.gameType = GameCategory.DragDrop;
        var effects = stage.Effects;
        // The tubs stay on the stage from round to round, so none of the usual fades between
        // challenges may remove them.
        effects.shouldWrongAnswerFade =
            effects.shouldWrongOptionsFadesAfterCorrectAnswer =
            effects.shouldCorrectOptionsFadesBeforeChallengeEnds =
            effects.shouldAllOptionsFadeInSkip =
                false;
        stage.Prop(Stall.In(Hue.Blue), new Vector2(0, Ground), order: -9);
        // A gray silhouette on the counter for each tub. From left to right their sizes are 2.5,
        // 1.95, 1.45 and 1.
        var places = Array.ConvertAll(
            Tubs,
            tub =>
                stage.StandingZone(
                    Kitchen.IceCreamTub(tub.Hue).Silhouette(Palette.Gray),
                    new Vector2(tub.Place, Ground + Stall.Counter),
                    tub.Size
                )
        );
        var tubs = Array.ConvertAll(Tubs, tub => Tub(stage, tub.Hue, tub.Size, new Vector2(tub.Home, Front)));
        // The order is what the controller counts on: index 0 is the miniature tub that gives the
        // hint, and the last tub flies to the last place. The highlight frames the miniature's
        // place and belongs to the hinted round's group.
        var game = stage.Controller(
            new GP_Game_386ChallengeController
            {
                yellowHighlight = stage
                    .Prop(
                        Props.Frame(110, 110, Hue.Yellow),
                        places[0].Position + Vector2.UnitY * 0.5f,
                        parent: stage.Rounds[GuidedController.HintedChallenge - 1].Group
                    )
                    .Animated(Motions.Breathe),
                opp3Particle = Fx.StarBurst.Create(),
                objsToFade = [.. places.Select(place => place.Picture())],
                poofAudio = Sounds.Poof,
                lastIcecreamPos = places[^1],
                allIceCreamTubs = tubs,
            }
        );
        stage.Intro.After.Signal(game.SwitchToSecondMouthResolver);
        stage.Ending.Before.Signal(game.SwitchToFirstMouthResolver);
        foreach (var (round, asked) in stage.Rounds.Zip(Asked))
        {
            // Leaves out what earlier rounds asked for: the first round offers 0, 1, 2, 3, the
            // second 0, 2, 3 and the third 2, 3.
            int[] left = [.. Enumerable.Range(0, Tubs.Length).Except(Asked[..round.Index])];
            var wrong = round.Correction(Patter.TryAgain);
            wrong.Speech.Clear().Say(Patter.TryAgain + round.Lesson.Question + ToItsPlace);
            foreach (var tub in left)
            {
                // A tub may be dropped on any place that is still free, but only the asked one
                // counts as right.
                round
                    .Offer(tubs[tub], (tub == asked ? round.Lesson.Right : round.Lesson.Wrong)[0], tub == asked)
                    .DropsOn(left.Select(free => places[free]), places[tub], placed: null, wrong);
                // The waiting tubs wiggle one after another, half a second apart.
                round.Prompt.After.Signal(() => game.WiggleIceCreamTub(tub)).Wait(0.5);
            }

            (round.Data.challangeData.challangeSkiptTime, round.Data.challangeData.challangeAutoCompleteTime) = (
                wrong.Start,
                round.Correct.Start
            );
            round.Question.Speech.Say(ToItsPlace);
            // The last tub is on offer in each round and never asked for, so dragging it to the
            // asked place is always a wrong move.
            round.Turns.Add(new Turn(Move.Drag(tubs[asked], places[asked]), Move.Drag(tubs[^1], places[asked])));
        }

        // Only the last two are compared. The others turn pale, and their shadows must not show through.
        var last = stage.Rounds[^1];
        // Leaving out the last entry gives tubs 1 and 0, the ones placed in the first two rounds.
        foreach (var placed in Asked.SkipLast(1))
        {
            last.Solved.Before.Fade(places[placed], 0).Fade(tubs[placed], 0.6f);
            last.Solved.After.Fade(tubs[placed], 1);
        }
        last.Correct.Speech.Clear()
            .Say(
                Patter.Praise(LastChallenge) + new Line("That was the bigger one.", "Ese era el más grande de los dos.")
            );
        // The controller flies the remaining tub to its place, and the wait gives it 0.8 seconds
        // before the finished row is described.
        last.Correct.After.Signal(game.MoveLastIceCreamTub)
            .Wait(0.8)
            .Say(new("They go from biggest to smallest!", "¡Van del más grande al más pequeño!"));
    }

    private static SceneObject Tub(Stage stage, Hue hue, float size, Vector2 feet)
    {
        // The pivot is close to the tub's foot, so tubs of different sizes stand on the same level
        // when given the same y.
        var tub = stage
            .Prop(Kitchen.IceCreamTub(hue).WithPivot(0.5f, 0.03f), feet, size)
            .AsOption(new GP_Game_386InteractionManager());
        // A child of the tub, so it travels with it. The name must be this constant, because
        // CastShadow finds the part by it.
        stage.Prop(Props.Shadow(), feet, size, tub, order: -1).Named(GP_Game_386InteractionManager.Shadow);
        tub.Require<TransformAnimation>().speed = 14;
        return tub;
    }
}
