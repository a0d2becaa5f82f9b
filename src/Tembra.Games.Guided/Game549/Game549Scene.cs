using Tembra.Games.Sets.HandLed;

namespace Tembra.Games.Guided.Game549;

/// <summary>By the lagoon, the child follows the trail on a treasure map, and finds a gem at every stop.</summary>
public sealed class Game549Scene() : GuidedScene(549, Setting.Lagoon, new ReadingAMap(level: 1))
{
    private static readonly Vector2 MapPlace = new(0, 1.75f);

    /// <summary>Between the signs and beside them, so that no gem lies under an answer.</summary>
    private static readonly float[] Gaps = [-1.5f, 1.5f, -4.4f, 4.4f, 0];

    public override Sprite Icon => Pictures.Map;

    protected override Line Story => new("I found a treasure map!", "¡Encontré un mapa del tesoro!");

    protected override void Build(Stage stage)
    {
        stage.KeepsForEnding();
        var frames = new Frames(
            stage,
            FrameShapes.Signpost,
            new() { Size = new(2.4f, 2.9f), Layout = Layout.Ground(-3.9f, width: 9) }
        );
        stage.Line(3.5f);
        var paper = stage.Prop(ReadingAMap.Paper, MapPlace, order: -11).Pegged();
        foreach (var round in stage.Rounds.Take(2))
            stage.Prop(round.Lesson.Shown[0], MapPlace, parent: paper, order: -10).ForRound(round.Number);
        foreach (var picture in paper.GetAllInChildren<SpriteRenderer>())
            picture.Alpha = 0;
        stage.OwnSubjects();

        var game = stage.Controller(
            new Override_GP_Game_549_ChallengeController
            {
                greenFrame = frames.Green,
                frameSprites = frames.ByRound,
                mapParent = paper,
            }
        );
        stage.LeadsByHand(game);
        stage.RocksHint(game.InfiniteWiggle);

        // One map must be gone altogether before the other is shown.
        stage.Effects.fadeValue = 0;
        stage.Effects.shouldWrongAnswerFade = false;
        stage
            .Every(round => round.Question.Before)
            .Signal(game.FadeInMapParent)
            .Signal(game.FadeInMap)
            .Sound(Sounds.PageTurn);
        stage.Every(round => round.Correct.After).Signal(game.FadeOutMap);
        stage.Every(round => round.Skip.After).Signal(game.FadeOutMap).Wait(stage.Effects.fadeSpeed);
        stage.Gathers(
            round => stage.Standing(Pictures.Gem, new Vector2(Gaps[round.Index], -3.9f), size: 0.75f, order: 30),
            Sounds.Coin
        );
    }
}
