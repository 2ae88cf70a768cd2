namespace Brevane.Toolkit;

/// <summary>The component that speaks for a scene object and its entity.</summary>
public interface IEntityController : ISceneObjectHolder, IIdHolder<int>, IEntityHolder;

/// <summary>One that is set up with a model of its own.</summary>
public interface IEntityController<TBuildModel> : IEntityController
{
    TBuildModel BuildModel { get; }

    void Setup(TBuildModel buildModel);
}
