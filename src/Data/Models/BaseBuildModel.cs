namespace Brevane.Tarnwick.Data.Models;

public interface IEntityBuildModel;

public interface IEntityBuildModel<out T> : IEntityBuildModel
    where T : IEntityDbModel
{
    T DbModel { get; }

    /// <summary>The number of the scene object that is built.</summary>
    int RuntimeId { get; }
}

/// <summary>A row of content together with what is only known where it is placed.</summary>
public abstract record BaseBuildModel<T>(T DbModel, int RuntimeId) : IEntityBuildModel<T>
    where T : IEntityDbModel;
