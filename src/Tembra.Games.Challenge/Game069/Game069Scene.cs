/*
 * Sets up a single challenge in which four animals can be dragged to four places, and two right
 * drops are enough to finish. Build draws the wishes from the lesson and uses each wish's index
 * for its place, drop zone, prompt, waiting animal and hidden dweller, so these lists must keep
 * one order. On a right drop, Game_069_ChallengeController swaps the animal for its dweller and
 * jumps to that animal's section; the second one also lights the green button. Tapping the button
 * leads to the ending, which shows all the dwellers.
 */
using Tembra.Games.Sets.Yards;

namespace Tembra.Games.Challenge.Game069;

/// <summary>
/// Four animals wait in the meadow. The child moves at least two of them in, each to the place that it asks for.
/// </summary>
public sealed class Game069Scene()
    : ChallengeScene(69, Setting.Meadow.Without("tree", "blossom tree"), new AroundTheHouse(level: 1))
{
    /// <summary>
    /// The length also decides how many wishes are asked of the lesson.
    /// </summary>
    private static readonly Vector2[] Waiting =
    [
        new(-4.3f, -1.3f),
        new(-2.3f, -3),
        new(-2.4f, -1.1f),
        new(-4.2f, -3.1f),
    ];

    private static readonly Line MoreOrDone = new(
        "Bring in another animal, or press the green button.",
        "Trae otro animal o toca el botón verde."
    );

    public override Sprite Icon => Pictures.House;

    protected override Line Story => new("Four animals are moving in!", "¡Cuatro animales vienen a vivir aquí!");

    protected override int RoundCount => 1;

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Rules.gameType = GameCategory.DragDrop;
        stage.HowToPlay = new Line("Drag the animal to its place.", "Arrastra el animal a su lugar.");
        stage.Prop(AroundTheHouse.Yard, Vector2.Zero, order: -15);

        var (round, wishes) = (stage.Rounds[0], Lesson.Rounds(Language, Waiting.Length, Number));
        YardSpot[] spots = [.. wishes.Select(wish => (YardSpot)wish.Right[0].Value)];
        var zones = Array.ConvertAll(
            spots,
            spot => stage.DropZone(spot.Place, size: 1.3f, parent: round.Group).Reaching(spot.Reach)
        );
        // ToArray makes each section once; a lazy query would add new sections whenever it was
        // read.
        var asking = wishes.Select(wish => Asking(round, wish)).ToArray();
        // Made ahead of the controller, which takes this section's start as the time to jump to
        // after the second placement.
        var green = round.Section("green button", game => game.PromptFinished);
        green.Speech.Say(MoreOrDone);

        var game = stage.Controller(
            new Game_069_ChallengeController
            {
                objectToOnOff =
                [
                    .. spots.Select(spot =>
                        stage.Prop(spot.Dweller, spot.Place, spot.Size, order: 5).Animated(Motions.Breathe).Hidden()
                    ),
                ],
                GreenButton = SubmitButton.On(stage),
                particleObject = Fx.Sparkle.Create(),
                greenButtonPrompt = green.Start,
            }
        );
        (game.GreenButton.Tapped, game.GreenButton.When) = (
            game.OnGreenButtonClick,
            () => game.GreenButton.IsLit && !game.challengeCompleted
        );
        green.Before.Signal(game.GreenButton.StartPulsing);
        round.Prompt.Speech.Clear();
        // The button can be lit in this case too, so both conditions may hold; the prompt that no
        // longer offers another animal is given first.
        round.PromptsInstead(Patter.PressGreen, when: () => game.HasAllCorrectAnswers);
        round.PromptsInstead(MoreOrDone, when: () => game.GreenButton.IsLit);

        foreach (var (index, wish) in wishes.Index())
        {
            var animal = stage
                .Prop(spots[index].Dweller, Waiting[index], spots[index].Size, round.Group)
                .AsOption(new GP_Game_069_InteractionManager());
            // Every animal is a right option, since the zone it lands on decides the outcome.
            var option = round.Offer(animal, wish.Right[0], isRight: true);
            var (settled, misplaced) = (
                round.Section("moved in", _ => game.CorrectAnswerFinished),
                round.Section("wrong place", _ => game.IncorrectAnswerFinished)
            );
            // The animal is still settling in.
            settled.Before.Wait(0.1);
            misplaced.Speech.Say(wish.Reminder + wish.Hint);
            settled.Before.Hide(zones[index]);
            // After the first placement the prompt returns for another animal. At the second,
            // CorrectAnswerFinished jumps to the green button's prompt instead.
            settled
                .Speech.Say(Patter.Praise(index) + wish.Explanation)
                .GoTo(round.Prompt, when: () => game.correctAnsGivenForCurrentChallenge == 1);
            option.DropsOn(zones, zones[index], placed: null, misplaced);
            // DropsOn gets no section for a right placement, so the controller finds this one
            // through the option's target time.
            option.Record.targetObjData[0].targetObjIntTime = settled.Start;
            (option.Data.OptionPickUpAdioClip, option.Data.shouldStayVisible) = (stage.Clip(wish.Question), false);
            // The controller sets tappedOnce on placement, so the prompt passes over animals that
            // have moved in.
            round.Prompt.Speech.GoTo(asking[index], when: () => !option.Record.tappedOnce);
            // The last zone belongs to index 3, which makes it a wrong place for both 0 and 1.
            if (index < Game_069_ChallengeController.PlacementsNeeded)
                round.Turns.Add(new Turn(Move.Drag(animal, zones[index]), Move.Drag(animal, zones[^1])));
        }

        foreach (var feedback in round.Options.Select(option => option.Feedback).Distinct())
            feedback.Speech.Clear();
        round.Skip.Speech.Clear().Say(Patter.Together).Signal(game.LeadToAnswer).Wait(0.1).Say(Patter.MoveOn);
        round.Turns.Add(new Turn(Move.Tap(game.GreenButton.Owner)));
        // Mistakes cost nothing, because the second placement adds the point whatever came before
        // it.
        stage.Key.ScoreWithMistakes = 100;
        // Zones and waiting animals belong to the group and fade with it; the dwellers do not, so
        // they can stay in view.
        stage.Ending.Before.Fade(round.Group, 0).Hide(game.GreenButton.Owner);

        // Those whom the child has left waiting find their places by themselves.
        foreach (var dweller in game.objectToOnOff)
            stage.Ending.Before.Show(dweller);
    }

    private static Section Asking(StagedRound round, Round wish)
    {
        var section = round.Section("prompt for one animal", game => game.PromptFinished);
        section.Speech.Say(wish.Question + wish.Hint);
        return section;
    }
}
