namespace Tembra.Games.Guided.Game157;

/// <summary>On the pond, the child lines up the ducks behind their mother, from the biggest to the smallest.</summary>
public sealed class Game157Scene() : GuidedScene(157, Setting.Pond, new BigAndSmall(level: 1, Pictures.Duck))
{
    private const float Waterline = -1;
    private const float Bank = -3.45f;
    private const float Duckling = 0.8f;

    private static readonly Line InFront = new(
        "Look at the ducks on the lily pads.",
        "Mira los patos que están sobre las hojas."
    );

    // By place in the line, the mother first. A duck is as big there as on the pond, so that it fits its place.
    private static readonly float[] Sizes = [2.5f, 2, 1.65f, 1.4f, 1.15f];
    private static readonly float[] Places = [-3.4f, -1.15f, 0.7f, 2.25f, 3.55f];

    protected override Line Story =>
        new("The ducks walk in a line, from big to small.", "Los patos caminan en fila, de grande a pequeño.");
    protected override int RoundCount => GP_Game_157_ChallengeController.LastChallenge;

    protected override bool Suits(Round round, int challenge) => round.Question.English.Contains("biggest");

    protected override void Build(Stage stage)
    {
        stage.Rules.gameType = GameCategory.DragDrop;
        stage.Effects.shouldWrongOptionsFadesAfterCorrectAnswer = stage.Effects.shouldAllOptionsFadeInSkip = false;
        stage.HowToPlay = new Line("Drag it into the line.", "Arrástralo a la fila.");
        var family = new SceneObject("Family", stage.Play);
        SceneObject[] line =
        [
            .. Sizes.Select(
                (size, place) => stage.Prop(Pictures.Duck, PlaceOf(place), size, family).Animated(Motions.Sway).Hidden()
            ),
        ];
        line[0].Active = true;
        foreach (var (place, duck) in line.Index())
            stage.Prop(
                Props.Shadow(),
                PlaceOf(place) - Vector2.UnitY * 0.45f * Sizes[place],
                size: 0.8f * Sizes[place],
                duck,
                order: -1
            );
        SceneObject[] gaps = [Gap(stage, 1), Gap(stage, 2), Gap(stage, 4)];
        var hand = new SceneObject("Hint", stage.Play) { Position = gaps[1].Position }.Animated(Motions.Bounce);
        stage.Prop(Controls.PointingHand, hand.Position, parent: hand, order: 40).AsFigure().Unseen();
        var game = stage.Controller(
            new GP_Game_157_ChallengeController
            {
                duck1 = line[1],
                duck2 = line[2],
                duck4 = line[3],
                duck3 = line[4],
                duck5H = gaps[2],
                Ducks = line,
                bouncingHand = hand,
            }
        );

        var (biggest, middle, small, smallest) = (
            Waiting(stage, Sizes[1], 3.4f),
            Waiting(stage, Sizes[2], -0.9f),
            Waiting(stage, Sizes[4], 1.3f),
            Waiting(stage, Duckling, -3)
        );
        Ask(stage.Rounds[0], [biggest, smallest, middle, small], biggest, gaps[0]);
        Ask(stage.Rounds[1], [smallest, middle, small], middle, gaps[1]);
        Ask(stage.Rounds[2], [smallest, middle, small], small, gaps[2]);

        stage.Rounds[0].Question.Before.Signal(game.FadeInAllGameOptions);
        stage.Rounds[0].Correct.Before.Wait(1);
        stage
            .Rounds[2]
            .Question.Before.Effect(Fx.Splash, line[3])
            .Sound(Sounds.Splash)
            .Say(new("Here comes one more duck!", "¡Aquí llega un pato más!"));
        stage.Rounds[2].Correct.After.Move(family, new Vector2(-1, 0), 2).Wait(1.5).Signal(game.FadeAllGameOptionns);
    }

    private static Vector2 PlaceOf(int place) => new(Places[place], Waterline + Sizes[place] * 0.42f);

    private static SceneObject Gap(Stage stage, int place) =>
        stage.DropZone(PlaceOf(place), Pictures.Duck.Sprite.Silhouette(Palette.Gray), Sizes[place]).Hidden();

    private static SceneObject Waiting(Stage stage, float size, float x)
    {
        stage.Prop(WoodlandArt.LilyPad, new Vector2(x, Bank + 0.1f), order: -4);
        return stage.Prop(Pictures.Duck, new Vector2(x, Bank + size / 2), size).AsOption().Hidden();
    }

    private static void Ask(StagedRound round, SceneObject[] ducks, SceneObject right, SceneObject gap)
    {
        foreach (var duck in ducks)
        {
            var option = round.Offer(
                duck,
                duck == right ? round.Lesson.Right[0] : round.Lesson.Wrong[0],
                duck == right
            );
            option.DropsOn([gap], gap, placed: null, option.Feedback);
            option.Data.shouldStayVisible = duck != right;
        }
        round.Turns.Add(new Turn(Move.Drag(right, gap), Move.Drag(ducks.First(duck => duck != right), gap)));
        round.Prepare(() => gap.Active = true);
        round.Question.Speech.Clear().Say(InFront + round.Lesson.Question);
        round.Prompt.Speech.Clear().Say(InFront + round.Lesson.Question + round.Lesson.Hint);
        round.Correct.Before.Hide(gap).Sound(Sounds.Quack);
    }
}
