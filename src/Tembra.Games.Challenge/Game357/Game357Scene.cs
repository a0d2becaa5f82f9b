/*
 * Builds a farmyard story in which the child taps hiding places, followed by questions about who
 * was where. The egg opens in the intro and leads to challenge 1. The controller then returns to
 * the story for the search, and its last reveal leads on to the other questions. Build makes a
 * reveal and a reminder for each page, and gives the controller their start times as two parallel
 * lists. The story's props hang under one yard object, so they come and go together.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game357;

/// <summary>
/// On the farm, the child helps a new chick look for his mom, and then remembers who was hiding where.
/// </summary>
public sealed class Game357Scene() : ChallengeScene(357, Setting.Farm, new Tales(level: 2))
{
    private const double HopTime = 0.7;
    private const float PlaceSize = 1.9f;
    private static readonly Vector2 Nest = new(0, -3.6f);

    /// <summary>By page: where its hiding place stands, how the child is sent there, and who answers.</summary>
    private static readonly (Vector2 Feet, Line Asking, AudioClip Call)[] Places =
    [
        (Nest, new("Tap the egg.", "Toca el huevo."), Sounds.Chirp),
        (new(-3.9f, -2.8f), new("Tap the hay.", "Toca el heno."), Sounds.Meow),
        (new(-1.45f, -2.1f), new("Tap the bucket.", "Toca la cubeta."), Sounds.Ribbit),
        (new(1.45f, -2.1f), new("Tap the boot.", "Toca la bota."), Sounds.Squeak),
        (new(3.9f, -2.8f), new("Tap the basket.", "Toca la canasta."), Sounds.Cluck),
    ];
    private static readonly Line WhereIsMom = new(
        "Chick wants his mom. Let's help him look!",
        "Pollito busca a su mamá. ¡Vamos a ayudarle!"
    );
    private static readonly Line Happy = new("Chick was so happy!", "¡Qué feliz se puso Pollito!");
    private static readonly Line Remember = new("Do you remember the story?", "¿Te acuerdas del cuento?");

    /// <summary>What a chick leaves behind.</summary>
    private static readonly Sprite Eggshell = Drawn.Sprite(
        "open eggshell",
        s =>
        {
            Ink shell = 0xE8A264;
            s.Put(
                lid => lid.Bold(Curve("M-50 4L-26 22L-2 0L24 22L48 2Q34-62 0-64Q-36-62-50 4Z"), shell, 5),
                14,
                -46,
                degrees: 16
            );
            s.Bold(Curve("M-66 0L-40-20L-14 6L12-18L38 4L62-16Q76 78 0 82Q-76 78-66 0Z"), shell, 5);
            s.Flat(Oval(-34, 30, 5, 7) + Oval(-12, 56, 6, 5) + Oval(30, 40, 5, 6), shell.Dark(0.2f));
        }
    );

    public override Sprite Icon => Pictures.Chick;
    protected override Line Story => new("Something is moving in this egg!", "¡Algo se mueve en este huevo!");
    /// <summary>
    /// The number of rounds follows from the questions on the pages, so a question added there adds
    /// a challenge. The controller's list of unscored challenges has fixed numbers and would have
    /// to change with it.
    /// </summary>
    protected override int RoundCount => Tales.LostChick.Sum(page => page.Queries.Length);

    /// <summary>A question shows the hiding place alone, and the animals as the child has met them.</summary>
    protected override Round Adapted(Round round, int challenge) =>
        round with
        {
            Shown =
            [
                challenge == RoundCount ? Pictures.Chick
                : challenge == 1 ? Eggshell
                : Tales.LostChick.Single(page => page.Words == round.Passage).Picture.Hero,
            ],
            // The hen is not in view any more.
            Explanation = challenge == RoundCount ? Happy : round.Explanation,
            Right = Choices.Of(round.Right.Select(answer => (Thing)answer.Value)),
            Wrong = Choices.Of(round.Wrong.Select(answer => (Thing)answer.Value)),
        };

    protected override void Build(Stage stage)
    {
        var pages = Tales.LostChick;
        // There is one reveal for each page, in page order. Places is read with the same index, so
        // it needs an entry for each page too.
        Section[] reveals = [.. pages.Select(page => stage.Script.Section($"who is in the {page.Picture.Hero}"))];
        Section[] reminders = [.. pages.Select(page => stage.Script.Section($"reminder of the {page.Picture.Hero}"))];
        var search = stage.Script.Section("the search begins");
        // This is the order in which the story plays. The search stands between the egg's reveal
        // and the next one, because challenge 1 comes in there.
        Section[] segments = [stage.Intro, reveals[0], search, .. reveals[1..]];
        // Entry by entry, this is what to play again while the child has not yet reached the
        // matching segment after the intro. The search needs no tap of its own, so it stands for
        // itself. With five pages both lists have six entries, and the search is at index 1 in
        // each.
        Section[] leadingTo = [reminders[0], search, .. reminders[1..]];
        var game = stage.Controller(
            new Game357_ChallengeOverrideScript
            {
                IntroPromptTime = [.. segments[1..].Select(segment => segment.Start)],
                IntroRepeatPrompt = [.. leadingTo.Select(reminder => reminder.Start)],
            }
        );
        stage.Subjects(new() { Area = Bounds.Around(new(0, 1.9f), new(3.5f)) });
        stage.Options(
            new()
            {
                On = Holders.Crate,
                Size = new(2.4f),
                Layout = Layout.Ground(-3.5f),
                Mark = Marks.Star,
            }
        );

        var yard = new SceneObject("Yard", stage.Play);
        var chick = stage.Standing(Pictures.Chick, Nest, size: 1.3f, yard, order: 8).Hidden();
        foreach (var (index, page) in pages.Index())
        {
            var (feet, asking, call) = Places[index];
            var place = stage
                .Standing(page.Picture.Hero, feet, index == 0 ? 1.6f : PlaceSize, yard, order: 4)
                .Touchable();
            // The collider is off from the start, so a hiding place cannot be tapped before the
            // child is sent to it.
            var (input, collider) = (
                place.Add(new Game357_IntroInteraction { IntroInstance = game }),
                place.Require<Collider>()
            );
            collider.Enabled = false;

            // The request for a tap belongs to the segment just before the reveal. For the egg
            // that is the intro, for the hay the search, and for the bucket the reveal of the hay.
            // The intro comes first in the list, so a reveal's index is at least 1.
            var asker = segments[Array.IndexOf(segments, reveals[index]) - 1];
            // The reminder opens the place as well, and wobbles it before and after the words to
            // draw the eye.
            Steps
                .Together([asker.After, reminders[index].After])
                .Play(place, Motions.Wobble)
                .Say(asking)
                .Signal(() => collider.Enabled = true, $"open {place.Name}")
                .Play(place, Motions.Wobble);
            // Both ways of asking end by holding the timeline until the tap. The egg's turn goes
            // to the intro, and the others go to the first round, since they come up after its
            // question.
            asker.End = reminders[index].End = game.IntroPauseTimeLine;
            (index == 0 ? stage.Key.Intro : stage.Rounds[0].Turns).Add(
                new Turn(Move.Tap(place)) { When = () => input.IsOpen }
            );

            var reveal = reveals[index].Before;
            if (index == 0)
                reveal.Effect(Fx.Poof, feet + Vector2.UnitY).Hide(place).Show(chick).Play(chick, Motions.Hop);
            else
            {
                // The animal in hiding is the right answer to the page's first question, so that
                // question has to be the one about who is there.
                var found = page.Queries[0].Right;
                // The leg of the boot is narrow, and beside its middle.
                var (size, aside) = found == Pictures.Mouse ? (1f, -0.2f) : (1.6f, 0f);
                var inside = feet + Vector2.UnitX * aside;
                // At order 2 the animal is behind its hiding place, which has order 4, so it seems
                // to rise out of it.
                var animal = stage.Prop(found, inside + Vector2.UnitY, size, yard, order: 2).Hidden();
                // The chick stops on the side nearer the middle of the stage: at the hay, x = -3.9
                // becomes -3.5, and at the basket 3.9 becomes 3.5. The wait lets it land before
                // the animal appears.
                reveal
                    .Move(chick, feet + new Vector2(-0.4f * Math.Sign(feet.X), -1.25f), HopTime, hop: 0.6f)
                    .Wait(HopTime);
                // The animal comes up in half the time of a hop, 0.35 seconds. On the last page it
                // rises to 1.6 above the feet instead of 2.05.
                reveal
                    .Show(animal)
                    .Move(animal, inside + (page == pages[^1] ? 1.6f : 2.05f) * Vector2.UnitY, HopTime / 2);
            }
            reveal.Sound(call).Say(page.Words);
        }

        // The yard makes room for the first question, which begins when IntroFinished is called at
        // the end of this section.
        reveals[0].After.Hide(yard);
        reveals[0].End = game.IntroFinished;
        // The first question is still on the stage when the story goes on, so its group and the
        // parents of its options are hidden before the yard returns.
        search.Before.Hide(stage.Rounds[0].Group).Show(yard);
        foreach (var option in stage.Rounds[0].Options)
            search.Before.Hide(option.Object.Parent!);
        search.Speech.Say(WhereIsMom);
        reveals[^1].After.Effect(Fx.Hearts, chick).Wait(1).Say(Remember).Hide(yard);
        // This ends the story and moves on from challenge 1 without recording it again, as the
        // controller recorded it before the search began.
        reveals[^1].End = game.StartOppAfterStory;
        // The yard was hidden for the questions, and returns for the ending with the animals still
        // where they were found.
        stage.Ending.Before.Show(yard);
        stage.Intro.After.Signal(() => GameController.CallOnInactivityStartDelegate(true), "miss a child who has left");
    }
}
