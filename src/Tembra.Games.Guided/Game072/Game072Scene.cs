namespace Tembra.Games.Guided.Game072;

/// <summary>At night, an owl shows a word, and the picture that it names rises into the sky as a star.</summary>
public sealed class Game072Scene() : GuidedScene(72, Setting.NightSky, new ReadTheWord(level: 1))
{
    /// <summary>Clear of the owl's words, the moon and the score.</summary>
    private static readonly Vector2[] Constellation =
    [
        new(2.5f, 3.5f),
        new(3.6f, 2.5f),
        new(2.6f, 1.4f),
        new(4.5f, 1.2f),
        new(3.5f, 0.3f),
    ];

    public override Sprite Icon => Pictures.Owl;
    protected override Line Story => new("The owl is learning to read!", "¡El búho está aprendiendo a leer!");

    /// <summary>A log lies on the stage, so it would look like one more answer.</summary>
    protected override bool Suits(Round round, int challenge) => !round.Offers(Pictures.Log);

    protected override void Build(Stage stage)
    {
        stage.Subjects(
            new() { On = Holders.SpeechBubble, Area = Bounds.Around(new Vector2(-0.6f, 1.4f), new(3.8f, 2.8f)) }
        );
        var delivery = new Delivery(stage);
        var game = stage.Controller(new GP_Game_072_ChallengeController { birdOption = delivery.Load });
        stage.Options(
            new()
            {
                On = Holders.Stone,
                Size = new(3, 2.3f),
                Layout = Layout.Ground(y: -3.8f),
                Children = OptionStyle.Cards,
            }
        );
        stage.Intro.After.Signal(game.ChangeMouth);
        stage.KeepsWhatFollows();
        stage.Standing(Pictures.Log, new Vector2(-3.2f, -1.3f), size: 1.7f, order: -14);
        var owl = stage.Prop(Pictures.Owl, new Vector2(-3.2f, 0.37f), size: 1.9f, order: -12);
        foreach (var round in stage.Rounds)
        {
            var place = Constellation[round.Index];
            var star = stage.Prop(Pictures.Star, place, size: 0.8f).Animated(Motions.Breathe).Hidden();
            round.Correct.Before.Play(owl, Motions.Hop).Sound(Sounds.Hoot);
            delivery
                .Sends(round, game.DeactivateCorrectOption, place, size: 0.7f)
                .Show(star)
                .Effect(Fx.StarBurst, place);
        }
        // Behind each picture stands its word.
        stage.Reunites(round => Holders.Sign().With(round.Lesson.Shown[0]), level: -2.6f, step: 1.95f, size: 1.25f);
        stage.Reunites(round => round.Answer, level: -3.7f, step: 1.95f, size: 1.9f);
    }
}
