namespace Tembra.Games.Guided.Game072;

/// <summary>At night, an owl shows a word, and the picture that it names rises into the sky among the stars.</summary>
public sealed class Game072Scene() : GuidedScene(72, Setting.NightSky, new ReadTheWord(level: 1))
{
    public override Sprite Icon => Pictures.Owl;
    protected override Line Story => new("The owl is learning to read!", "¡El búho está aprendiendo a leer!");

    protected override void Build(Stage stage)
    {
        var (word, words) = stage
            .SharedSubjects(
                new() { On = Holders.SpeechBubble, Area = Bounds.Around(new Vector2(-0.6f, 1.7f), new(3.8f, 2.8f)) }
            )
            .Single();
        stage.Standing(Pictures.Log, new Vector2(-3.2f, -1.3f), size: 1.7f, order: -14);
        var owl = stage.Prop(Pictures.Owl, new Vector2(-3.2f, 0.75f), size: 1.9f, order: -12);
        var delivery = new Delivery(stage);
        var game = stage.Controller(
            new GP_Game_072_ChallengeController
            {
                middleImage = word,
                middleImages = words,
                birdOption = delivery.Load,
            }
        );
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
        stage.Every(round => round.Question.Before).Wait(0.3).Signal(game.FadeInMiddleOption);
        foreach (var round in stage.Rounds)
        {
            var star = new Vector2(1.7f * round.Index - 2.4f, 4.05f);
            var shine = stage.Prop(Holders.Star, star + Vector2.UnitY * 0.08f, size: 1.7f).Hidden();
            round.Correct.Before.Play(owl, Motions.Hop).Sound(Sounds.Hoot);
            delivery
                .Keeps(round, game.DeactivateCorrectOption, star, size: 0.7f)
                .Show(shine)
                .Effect(Fx.StarBurst, star)
                .Signal(game.FadeOutMiddleOption);
        }
    }
}
