/*
 * Stages three rounds of sharing between two friends: snacks, drawing things, then helmets and
 * bikes. OneEach fills the first two rounds, where a thing has one rightful owner, and BothEach
 * fills the third, where either friend will do. Both make options through Item and hidden copies
 * in place through Held, and add the expected drags to round.Turns. The later steps of Build read
 * those turns and options, so they must follow these calls. The order of the friends array, Mia
 * then Leo, decides who owns what throughout.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Kit.Pieces;

namespace Tembra.Games.Guided.Game564;

/// <summary>In the park, the child shares things out so that Mia and Leo each have what they need.</summary>
public sealed class Game564Scene() : GuidedScene(564, Setting.Park, new FairShares(level: 1))
{
    private const float ItemSize = 1.5f;
    private const float HeldSize = 1.15f;
    private const float Ground = -3.45f;
    /// <summary>
    /// Offset from a friend's position to the hand that receives a gift. Build mirrors its X for
    /// the thing a friend already owns, so the two don't cover each other.
    /// </summary>
    private static readonly Vector2 Hand = new(1.18f, 1.25f);

    private static readonly Sprite Blanket = Drawn.Sprite(
        "blanket for things to share",
        s => s.Blanket(0, 0, 600, 104, Paints.Cherry)
    );

    protected override Line Story => new("Mia and Leo have come to play!", "¡Mía y Leo vinieron a jugar!");

    /// <summary>
    /// Build reads Rounds[0] to Rounds[2], so it needs the three rounds that RidingChallenge stands
    /// for.
    /// </summary>
    protected override int RoundCount => Override_GP_Game_564_ChallengeController.RidingChallenge;

    protected override void Build(Stage stage)
    {
        var mia = Friend.Mia(stage, new Vector2(-2.5f, -1.5f));
        var leo = Friend.Leo(stage, new Vector2(2.5f, -1.5f));
        var game = stage.Controller(
            new Override_GP_Game_564_ChallengeController { FirstCharacter = mia, SecondCharacter = leo }
        );
        (stage.Rules.gameType, stage.HowToPlay) = (GameCategory.DragDrop, Line.Empty);

        stage.Keyboard = new Override_GP_Game_564_KeyboardAccessibilityManagerGenericScript();

        // Lesson answers are matched to this array by index, so its order decides who is given
        // which thing.
        SceneObject[] friends = [mia.Owner, leo.Owner];
        var (snacks, drawing, riding) = (stage.Rounds[0], stage.Rounds[1], stage.Rounds[2]);
        var whatIsMissing = new Line("What does the other friend still need?", "¿Qué le falta todavía a su amigo?");
        drawing.StillToDo = _ => whatIsMissing;
        // With two friends, 0 and 1 give the hint, 2 gives the question and 3 gives whatIsMissing.
        // This follows the turns that BothEach adds: two helmets, then two bikes.
        riding.StillToDo = next =>
            next < friends.Length ? riding.Lesson.Hint
            : next == friends.Length ? riding.Lesson.Question
            : whatIsMissing;
        foreach (var round in (StagedRound[])[drawing, riding])
            round.Question.Before.Say(new("Drag each thing to a friend.", "Arrastra cada cosa hasta un amigo."));
        foreach (var round in (StagedRound[])[snacks, drawing])
            stage.Prop(Blanket, new Vector2(0, Ground + 0.1f), parent: round.Group, order: -9);
        OneEach(stage, snacks, friends);
        OneEach(stage, drawing, friends);
        BothEach(stage, riding, friends);

        // The game answers the first option as its question ends; the other is shown before that.
        var shownFirst = snacks.Turns[1].Right;
        // The second turn came from OneEach and is kept in shownFirst before the list changes. The
        // demonstration gives that thing away, so it must not be left as a turn still to be
        // played.
        snacks.Turns.RemoveAt(1);
        snacks
            .Question.After.Demonstrate(shownFirst)
            .Signal(shownFirst.Thing.Require<Override_GP_Game_564_InteractionManager>().CheckAnswerForFirstOpp);

        // Each has already what the other lacks.
        foreach (var (friend, owned) in friends.Zip(drawing.Lesson.Right.Reverse()))
            Held(stage, drawing, owned.Picture, friend, Hand with { X = -Hand.X }, HeldSize, order: -7);
        // The interaction script compares the object's name with HintedName to stop the rocking on
        // pick-up and start it again when the paper is put back. Without this name the paper would
        // rock on while held.
        var paper = drawing.Right.Object;
        paper.Name = Override_GP_Game_564_InteractionManager.HintedName;
        // The hint is signalled after the question and again after the prompt. The repeat does
        // nothing to paper that is already rocking, because InfiniteWiggle returns early then.
        Steps[] hints = [drawing.Question.After, drawing.Prompt.After];
        Array.ForEach(
            hints,
            steps => steps.Signal(() => game.InfiniteWiggle(paper), "hint").Signal(game.InfiniteWiggleFirstCharacter)
        );
        // What each has been given lies before them while they ride.
        stage.Ending.Before.Show(stage.Prop(Blanket, new Vector2(0, Ground + 0.1f), order: -9).Hidden());
        // The index picks the same friend's thing from both lessons. The factor 0.8 draws the
        // pairs inwards: a friend at x -2.5 has them centred on -2.
        foreach (var (index, friend) in friends.Index())
            stage.Reunites(
                [snacks.Lesson.Right[index].Picture, drawing.Lesson.Right[index].Picture],
                Ground,
                step: 1.4f,
                size: 1.25f,
                middle: 0.8f * friend.Position.X
            );
        // These are the options BothEach has offered, so this must come after that call. A wait of
        // 0.4 follows each signal, which makes the things shake in turn.
        riding.Options.ForEach(option =>
            riding.Prompt.After.Signal(() => game.WiggleOptions(option.Object), "point out").Wait(0.4)
        );
    }

    /// <summary>The first thing is for the first friend, and the second for the second.</summary>
    private static void OneEach(Stage stage, StagedRound round, SceneObject[] friends)
    {
        var correction = round.Correction(Patter.TryAgain);
        foreach (var (index, choice) in round.Lesson.Right.Index())
        {
            // The other friend is found as 1 - index, which works for exactly two friends and two
            // right choices.
            var (own, other) = (friends[index], friends[1 - index]);
            // Index 0 starts at x 1.4 and index 1 at -1.4, so a thing lies on the far side from
            // its owner and has to be carried across. FirstAnsCharacter tells the demonstration
            // where to take it.
            var option = Item(
                stage,
                round,
                choice,
                x: 1.4f - 2.8f * index,
                ItemSize,
                new() { FirstAnsCharacter = own }
            );
            // Both friends accept the drop, but own is the right one. The hidden copy already
            // stands in the owner's hand, ready to be shown there.
            option.DropsOn(
                friends,
                own,
                Held(stage, round, choice.Picture, own, Hand, HeldSize, order: -7).Hidden(),
                correction
            );
            // The first move is the right one, and the second is the mistake of giving the thing
            // to the other friend.
            round.Turns.Add(new Turn(Move.Drag(option.Object, own), Move.Drag(option.Object, other)));
        }
    }

    /// <summary>Two helmets and two bikes, of which either suits either friend.</summary>
    private static void BothEach(Stage stage, StagedRound round, SceneObject[] friends)
    {
        var correction = round.Correction(new("That friend has one already.", "Ya tiene uno de esos."));
        foreach (var (kind, choice) in round.Lesson.Right.Index())
        {
            // The position in the lesson is cast to the enum, so the helmet must come first and
            // the bike second.
            var type = (Override_GP_Game_564_InteractionManager.OptionType)kind;
            // The tuple holds the offset on the friend, the size when worn or ridden, the x of the
            // first copy and the gap to the second. Helmets lie at -4 and -2.1, bikes at 0.5 and
            // 3.4.
            var (place, size, x, gap) =
                type == Override_GP_Game_564_InteractionManager.OptionType.Helmet
                    ? (new Vector2(0, 2.37f), 2.13f, -4, 1.9f)
                    : (new Vector2(0, 0.77f), 2.4f, 0.5f, 2.9f);
            // Both copies of a kind share these targets, and both friends are marked correct. That
            // a friend already has one is found out later, in the controller's DropAnswer.
            TargetObjData[] targets =
            [
                .. friends.Select(friend => new TargetObjData
                {
                    targetObject = friend,
                    isCorrectTarget = true,
                    spriteObject = Held(stage, round, choice.Picture, friend, place, size).Hidden(),
                    targetObjIntTime = correction.Start,
                }),
            ];
            foreach (var (copy, friend) in friends.Index())
            {
                // It stands exactly where Held puts its copy, but is given no round group.
                var kept = stage
                    .Prop(choice.Picture.OnItsFeet(), friend.Position + place - Vector2.UnitY * size / 2, size)
                    .Hidden();
                // They ride on into the farewell.
                round.Solved.After.Show(kept);
                // The size is capped at 0.2 less than the gap so that neighbours don't touch: a
                // helmet shrinks from 2.13 to 1.7, while a bike keeps its 2.4.
                var option = Item(
                    stage,
                    round,
                    choice,
                    x + copy * gap,
                    Math.Min(size, gap - 0.2f),
                    new() { optionType = type }
                );
                (option.Record.targetObjData, option.Data.shouldStayVisible) = (targets, false);
                // The first copy has no wrong move, since nobody has one of that kind yet. The
                // second goes to Leo, and its wrong move is Mia, who was given the first.
                round.Turns.Add(
                    new Turn(Move.Drag(option.Object, friend), copy == 0 ? null : Move.Drag(option.Object, friends[0]))
                );
            }
        }
    }

    /// <summary>
    /// Offers a thing on the ground as a right option. Whether an answer is wrong depends on whom
    /// it is dropped on, not on the thing.
    /// </summary>
    private static StagedOption Item(
        Stage stage,
        StagedRound round,
        Choice choice,
        float x,
        float size,
        Override_GP_Game_564_InteractionManager input
    ) =>
        round.Offer(
            stage.Standing(choice.Picture, new Vector2(x, Ground), size, round.Group).AsOption(input),
            choice,
            isRight: true
        );

    /// <summary>
    /// The place is the centre of the picture, measured from the friend. The sprite stands on its
    /// feet, so it is lowered by half its size: a helmet at 2.37 with size 2.13 has its foot at
    /// 1.305.
    /// </summary>
    private static SceneObject Held(
        Stage stage,
        StagedRound round,
        Sprite picture,
        SceneObject friend,
        Vector2 place,
        float size,
        int order = 0
    ) => stage.Prop(picture.OnItsFeet(), friend.Position + place - Vector2.UnitY * size / 2, size, round.Group, order);
}
