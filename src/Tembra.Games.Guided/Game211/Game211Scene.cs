/*
 * Sets up an adding game in which the child fills a row of nine star places from a basket and
 * presses a green button to check the length. Build creates a hidden star for each place and
 * round, and the controller shows, flies and counts them. The rounds then get their speech, their
 * moves and the counting that follows a right answer. Place gives the position of a slot to the
 * stars, the hints, the ending and the drawn line alike, so they stay aligned.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game211;

/// <summary>
/// At night, the child adds two groups of stars by hanging as many in the sky, and they shine as a constellation.
/// </summary>
public sealed class Game211Scene()
    : GuidedScene(211, Setting.NightSky.Without("pines"), new Adding(level: 2, Pictures.Star))
{
    /// <summary>
    /// No sum may exceed this, or the row could not be made long enough to be right.
    /// </summary>
    private const int Slots = 9;
    private const float StarSize = 1.1f;

    private static readonly Vector2 Pile = new(0, -2.8f);
    private static readonly Line HangThem = new(
        "Drag that many stars into the sky.",
        "Arrastra esa cantidad de estrellas al cielo."
    );

    public override Sprite Icon => Pictures.Star;

    protected override Line Story =>
        new("The sky needs more stars tonight!", "¡Esta noche al cielo le faltan estrellas!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        stage.Subjects(new() { On = Holders.Cloud, Area = Bounds.Around(new Vector2(0, 3.2f), new Vector2(7, 2.2f)) });
        // The line is drawn in the coordinates that Place returns, so it belongs at the origin.
        stage.Prop(Constellation, Vector2.Zero, order: -9);
        stage.Prop(stage.Furniture.DeepBasket, Pile, size: 2.6f);
        var top = stage.Prop(Pictures.Star, Pile + Vector2.UnitY * 0.45f, StarSize, order: 5).Touchable();
        top.Add(new TransformAnimation());
        top.Add(new GP_Game_211InteractionManager());
        // One button serves all rounds, and it is offered as the right option. Whether a press is
        // right depends on the number of stars in the row.
        var button = stage.GreenButton().AsOption();
        // Each round has its own row, found by round index here and by challenge number minus one
        // in the controller.
        var rows = stage.Each(round =>
            Enumerable
                .Range(0, Slots)
                .Select(slot => stage.Prop(Pictures.Star, Place(slot), StarSize, round.Group, order: 2).Hidden())
                .ToArray()
        );
        // RockingChallenge counts from 1 and the rounds from 0.
        var hinted = stage.Rounds[GP_Game_211ChallengeController.RockingChallenge - 1];
        // The stars must already be in place here, because ObjData remembers their position as the
        // one to fly to. The meadow's collider reaches from y = -5.2 to -2.2, so a star let go
        // near the basket goes back, and it takes no pointer input itself.
        var game = stage.Controller(
            new GP_Game_211ChallengeController
            {
                dragObjSR = top.Picture(),
                placedAudio = Sounds.Ding,
                pickUpAudio = Sounds.PickUp,
                lowerPileCollider = new SceneObject("Meadow", stage.Play) { Position = new Vector2(0, -3.7f) }.Add(
                    new BoxCollider { Size = new(16, 3), TakesPointer = false }
                ),
                dragDropDatas = stage.Each(round => new DragDropData(
                    Sum(round),
                    [.. rows[round.Index].Select(star => new ObjData(star))]
                )),
                opp3IncorrectSRs =
                [
                    .. Enumerable
                        .Range(0, Sum(hinted))
                        .Select(slot =>
                            stage
                                .Prop(Pictures.Star.Sprite.Silhouette(Color.White), Place(slot), StarSize, hinted.Group)
                                .Unseen()
                                .Picture()
                        ),
                ],
            }
        );
        (stage.Effects.shouldWrongAnswerFade, stage.HowToPlay) = (false, Patter.PressGreen);
        foreach (var round in stage.Rounds)
        {
            var row = rows[round.Index];
            // The time of the wrong feedback is stored on the right option, since the same button
            // also gives the wrong answers. FeedbackTime reads it when the count does not match.
            round.Offer(button, round.Lesson.Right[0], isRight: true).Data.overrideQuestionTimeOnTimeline = round
                .Correction(Patter.TryAgain)
                .Start;
            Steps.Together([round.Question.Speech, round.Prompt.Speech]).Say(HangThem);
            // The condition is checked against the current row: once a star hangs there, the
            // prompt turns from hanging stars to checking the sum.
            round.PromptsInstead(
                round.Lesson.Question + round.Lesson.Hint + Patter.PressGreen,
                when: () => game.CorrectDragCount > 0
            );
            // This covers all nine stars, not just as many as the sum, because the child may hang
            // too many and must be able to take them back.
            foreach (var star in row)
            {
                star.Add(new TransformAnimation());
                star.Touchable().Add(new PlacedThing { CarriedOff = game.RemoveShape });
            }
            foreach (var (slot, star) in row.Take(Sum(round)).Index())
            {
                // Round 1 shows the drags by script, and IsCorrectTap accepts the button then
                // without counting. In later rounds each star is a turn of its own. The first also
                // gets a tap on the button as its second move, which is wrong while the row is
                // shorter than the sum.
                if (round.Number == 1)
                    round.Question.After.Demonstrate(Move.Drag(top, Place(slot))).Show(star).Sound(Sounds.Ding);
                else
                    round.Turns.Add(new Turn(Move.Drag(top, Place(slot)), slot == 0 ? Move.Tap(button) : null));
                // The stars spin one after another, 0.25 apart, each with its number: slot 0 plays
                // the sound for 1, and the last slot the one for the sum.
                round.Correct.Before.Play(star, Motions.Spin).Sound(Sounds.Count(slot + 1)).Wait(0.25);
            }
            round.Turns.Add(new Turn(Move.Tap(button)));
        }
        // The rows belong to their rounds' groups, so the ending gets stars of its own on the
        // backdrop, as many as the last sum.
        foreach (var slot in Enumerable.Range(0, Sum(stage.Rounds[^1])))
        {
            var shining = stage.Prop(Pictures.Star, Place(slot), StarSize, stage.Backdrop).Hidden();
            stage.Ending.Before.Enters(shining);
        }
        stage.Intro.After.Signal(game.SwitchToSecondMouthResolver);
        stage.Ending.Before.Signal(game.SwitchToFirstMouthResolver);
    }

    private static int Sum(StagedRound round) => round.Lesson.Quantities.Sum(group => group.Count);

    /// <summary>
    /// Centres the row on x = 0 and lets it zigzag: slot 0 is at (-4.6, 0.65), slot 1 at (-3.45,
    /// 1.35), slot 4 at (0, 0.65) and slot 8 at (4.6, 0.65).
    /// </summary>
    private static Vector2 Place(int slot) => new(1.15f * (slot - (Slots - 1) / 2f), slot % 2 == 0 ? 0.65f : 1.35f);

    /// <summary>The faint line that the stars are hung on.</summary>
    private static Sprite Constellation =>
        Drawn.Sprite(
            "row of star places",
            s =>
            {
                // Y is flipped because it grows downwards in the drawing. Rounding to whole pixels
                // first means that the casts to int below lose nothing, and whole numbers keep
                // decimal separators out of the path.
                Vector2[] points =
                [
                    .. Enumerable
                        .Range(0, Slots)
                        .Select(slot => Vector2.Round(Place(slot) * new Vector2(1, -1) * Screen.PixelsPerUnit)),
                ];
                s.Line(
                    "M" + string.Join("L", points.Select(point => $"{(int)point.X} {(int)point.Y}")),
                    Ink.White.Alpha(0.4f),
                    4
                );
                // The stars are drawn after the line, so their fill hides the part of it that runs
                // through them.
                foreach (var point in points)
                {
                    s.Flat(Star(point.X, point.Y, 32).Rounded(3), 0x5A62BE);
                    s.Edge(Star(point.X, point.Y, 32).Rounded(3), Ink.White.Alpha(0.75f), 4);
                }
            }
        );
}
